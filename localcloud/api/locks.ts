import { id, oneOf, text } from "../fields"
import { type Area, post } from "../route"

/** Clients refresh their locks every 5 s. The expiry keeps a closed page from blocking later writes for long. */
const LOCK_TTL_MS = 15_000

export const locks: Area = {
  schema: `
    CREATE TABLE locks (
      account INTEGER NOT NULL REFERENCES accounts,
      resource TEXT NOT NULL,
      uuid TEXT NOT NULL,
      lapses INTEGER NOT NULL,
      PRIMARY KEY (account, resource)
    );
  `,
  routes: [
    post(
      "user/lock",
      { uuid: id, type: oneOf("acquire", "refresh", "release", "status"), resource: text },
      ({ me, db, now }, { uuid, type, resource }) => {
        const lock = db.one<{ uuid: string; lapses: number }>(
          "SELECT uuid, lapses FROM locks WHERE account = ? AND resource = ?",
          me.id,
          resource
        )
        const free = !lock || lock.lapses <= now
        const mine = lock?.uuid === uuid
        const hold = () =>
          db.run("INSERT OR REPLACE INTO locks VALUES (?, ?, ?, ?)", me.id, resource, uuid, now + LOCK_TTL_MS) > 0

        switch (type) {
          case "acquire":
            return { acquired: (free || mine) && hold() }
          case "refresh":
            // An expired lock can still be refreshed as long as nobody else has acquired it.
            return { refreshed: mine && hold() }
          case "release":
            db.run("DELETE FROM locks WHERE account = ? AND resource = ? AND uuid = ?", me.id, resource, uuid)
            return { released: true }
          case "status":
            return { status: free ? "free" : "held" }
        }
      }
    )
  ]
}
