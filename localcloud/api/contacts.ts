/*
 * Keeps contacts, contact requests and blocks, and serves the routes that change them. A request
 * starts open and is moved once to accepted, denied or withdrawn by settle; accepting is what
 * creates a contact, as two mirrored rows. Blocks are one-sided and stored apart from contacts:
 * they filter what the blocker sees and refuse what the blocked person sends, without deleting the
 * contact. Routes that change something tolerate repetition, through ignored inserts, recorded
 * deletions or the state a request had before.
 */
import { randomUUID } from "node:crypto"
import { type Account, accountByEmail } from "../accounts"
import { type Database } from "../database"
import { id, text } from "../fields"
import { recordDeletion, requireAlreadyDeleted } from "../journal"
import { refuse } from "../refusal"
import { type Area, get, post } from "../route"

/**
 * A row says that the account has the person as a contact. The reverse row belongs to the other
 * user and has its own UUID.
 */
interface Pair {
  uuid: string
  account: number
  person: number
}

/**
 * Settled requests stay in the table, which lets a repeated accept, deny or withdrawal be
 * recognised.
 */
interface ContactRequest {
  sender: number
  receiver: number
  state: "open" | "accepted" | "denied" | "withdrawn"
}

/** The columns of an account that other users may see. */
export const PERSON = "accounts.email, accounts.nickName, accounts.avatarURL AS avatar"

/**
 * The partial unique index on open requests does two jobs: it allows one open request per
 * direction, and it leaves settled rows out, so the same pair can start again after a denial. The
 * insert in the send route depends on it to drop duplicates.
 */
export const contacts: Area = {
  schema: `
    -- Each contact has one row per user. Requests refer to a contact by the UUID of the caller's own row.
    CREATE TABLE contacts (
      uuid TEXT PRIMARY KEY,
      account INTEGER NOT NULL REFERENCES accounts,
      person INTEGER NOT NULL REFERENCES accounts,
      UNIQUE (account, person)
    );
    CREATE TABLE contactRequests (
      uuid TEXT PRIMARY KEY,
      sender INTEGER NOT NULL REFERENCES accounts,
      receiver INTEGER NOT NULL REFERENCES accounts,
      state TEXT NOT NULL DEFAULT 'open'
    );
    CREATE UNIQUE INDEX openContactRequests ON contactRequests (sender, receiver) WHERE state = 'open';
    CREATE INDEX contactRequestsOfReceiver ON contactRequests (receiver);
    CREATE TABLE blocked (
      uuid TEXT PRIMARY KEY,
      account INTEGER NOT NULL REFERENCES accounts,
      person INTEGER NOT NULL REFERENCES accounts,
      UNIQUE (account, person)
    );
  `,
  routes: [
    get("contacts", ({ me, db }) =>
      db.all(
        `SELECT contacts.uuid, person AS userId, ${PERSON}, iif(appearOffline, 0, lastActive) AS lastActive
         FROM contacts JOIN accounts ON accounts.id = person
         WHERE account = @me AND person NOT IN (SELECT person FROM blocked WHERE account = @me)`,
        { me: me.id }
      )
    ),

    post("contacts/delete", { uuid: id }, ({ me, db }, { uuid }) => {
      // The account condition keeps callers from deleting a contact through a UUID that belongs to
      // someone else's row.
      const contact = db.one<Pair>("SELECT * FROM contacts WHERE uuid = ? AND account = ?", uuid, me.id)
      if (!contact) return requireAlreadyDeleted(db, uuid, me.id)
      const { account, person } = contact
      // Removes both directions at once. If account 1 deletes person 2, the rows (1, 2) and (2, 1)
      // go, and RETURNING supplies the UUID of each for the journal.
      const deleted = db.all<Pair>(
        "DELETE FROM contacts WHERE (account, person) IN (VALUES (?, ?), (?, ?)) RETURNING *",
        account,
        person,
        person,
        account
      )
      // Each row is recorded for its own account, so the other user can also delete the contact
      // later by its own UUID and be told it is already gone.
      for (const each of deleted) recordDeletion(db, each.uuid, each.account)
    }),

    get("contacts/requests/in", ({ me, db }) => openRequests(db, "receiver", me)),
    get("contacts/requests/in/count", ({ me, db }) => openRequests(db, "receiver", me).length),
    get("contacts/requests/out", ({ me, db }) => openRequests(db, "sender", me)),

    post("contacts/requests/send", { email: text }, ({ me, db, emit }, { email }) => {
      const receiver = otherAccount(db, me, email)
      // Asks whether the receiver has blocked the caller, not the reverse. It comes before the
      // contact check, so a blocked caller gets the plain refusal even when the two are still
      // contacts.
      if (hasBlocked(db, receiver.id, me.id)) refuse("forbidden")
      // Looking at the caller's row is enough, because the two rows of a contact are inserted and
      // deleted together.
      if (isListed(db, "contacts", me.id, receiver.id))
        refuse("forbidden", "This user is one of your contacts already.")
      // If the caller already has an open request to this receiver, the index on open requests
      // makes the insert do nothing and the first UUID stays valid.
      db.run(
        "INSERT OR IGNORE INTO contactRequests (uuid, sender, receiver) VALUES (?, ?, ?)",
        randomUUID(),
        me.id,
        receiver.id
      )
      emit([receiver.id], "contactRequestReceived")
    }),

    post("contacts/requests/accept", { uuid: id }, ({ me, db }, { uuid }) => {
      // The state is already written at this point, but the returned request still shows the
      // earlier one: open on the first call, accepted on a repetition.
      const request = settle(db, uuid, "receiver", me, "accepted")
      // A retried request must not recreate a contact that has been deleted since.
      if (request.state !== "open") return
      const { sender, receiver } = request
      // If both users sent each other a request, accept the opposite one too.
      db.run(
        "UPDATE contactRequests SET state = 'accepted' WHERE sender = ? AND receiver = ? AND state = 'open'",
        receiver,
        sender
      )
      // For sender 1 and receiver 2 this adds (1, 2) and (2, 1). Rows that exist already are kept
      // with their UUIDs, thanks to the unique pair of account and person.
      const add = "INSERT OR IGNORE INTO contacts (uuid, account, person) VALUES (?, ?, ?), (?, ?, ?)"
      db.run(add, randomUUID(), sender, receiver, randomUUID(), receiver, sender)
    }),
    post("contacts/requests/deny", { uuid: id }, ({ me, db }, { uuid }) => {
      // The earlier state is of no interest here, as writing the same state twice has no further
      // effect.
      settle(db, uuid, "receiver", me, "denied")
    }),
    post("contacts/requests/out/delete", { uuid: id }, ({ me, db }, { uuid }) => {
      settle(db, uuid, "sender", me, "withdrawn")
    }),

    get("contacts/blocked", ({ me, db }) =>
      db.all(`SELECT uuid, ${PERSON} FROM blocked JOIN accounts ON accounts.id = person WHERE account = ?`, me.id)
    ),
    post("contacts/blocked/add", { email: text }, ({ me, db }, { email }) => {
      const person = otherAccount(db, me, email)
      // Blocking the same person again keeps the existing row, so a UUID that the client already
      // holds stays usable for unblocking.
      db.run("INSERT OR IGNORE INTO blocked (uuid, account, person) VALUES (?, ?, ?)", randomUUID(), me.id, person.id)
      // Takes an open request from the blocked person off the caller's incoming list. As it is now
      // denied, accepting it later is answered with not_found.
      db.run(
        "UPDATE contactRequests SET state = 'denied' WHERE sender = ? AND receiver = ? AND state = 'open'",
        person.id,
        me.id
      )
    }),
    post("contacts/blocked/delete", { uuid: id }, ({ me, db }, { uuid }) => {
      // Zero deleted rows means that the UUID is unknown, belongs to another account or was
      // unblocked before. Only the last case is a valid repetition, and the journal tells them
      // apart.
      if (db.run("DELETE FROM blocked WHERE uuid = ? AND account = ?", uuid, me.id) === 0) {
        return requireAlreadyDeleted(db, uuid, me.id)
      }
      recordDeletion(db, uuid, me.id)
    })
  ]
}

/** Returns the account id of one of the caller's contacts, for adding them to a chat or note. */
export function personOfContact(db: Database, me: Account, contactUUID: string): number {
  const contact = db.one<Pair>("SELECT * FROM contacts WHERE uuid = ? AND account = ?", contactUUID, me.id)
  // A contact that the caller has blocked is treated as missing, in line with the contact list,
  // which leaves it out.
  if (!contact || hasBlocked(db, me.id, contact.person)) return refuse("not_found")
  // The opposite direction gives a different answer: here the person has blocked the caller, who
  // still sees the contact.
  return hasBlocked(db, contact.person, me.id) ? refuse("forbidden") : contact.person
}

/**
 * The order of the ids matters: account is the one who blocked, person the one who is blocked.
 * Swapping them asks about the other direction.
 */
export const hasBlocked = (db: Database, account: number, person: number): boolean =>
  isListed(db, "blocked", account, person)

/**
 * Finds the account a caller means by an email address. Unknown addresses and the caller's own are
 * refused, so no one can become a contact of themselves or block themselves.
 */
function otherAccount(db: Database, me: Account, email: string): Account {
  const person = accountByEmail(db, email) ?? refuse("user_not_found")
  return person.id === me.id ? refuse("forbidden", "This is your own email address.") : person
}

/**
 * A table name cannot be a bound parameter, so it is put into the query text. The parameter type
 * limits it to two literals.
 */
const isListed = (db: Database, table: "contacts" | "blocked", account: number, person: number): boolean =>
  db.one(`SELECT 1 FROM ${table} WHERE account = ? AND person = ?`, account, person) !== undefined

/**
 * The side is the caller's role in the request, and the joined account is the opposite one. With
 * "receiver" the query filters on the caller as receiver and shows the details of the senders.
 */
const openRequests = (db: Database, side: "sender" | "receiver", me: Account): unknown[] =>
  db.all(
    `SELECT uuid, ${PERSON} FROM contactRequests
     JOIN accounts ON accounts.id = ${side === "sender" ? "receiver" : "sender"}
     WHERE ${side} = ? AND state = 'open'`,
    me.id
  )

/**
 * Sets the state of a contact request and returns the request as it was before. A request that already has this state
 * is accepted too, because clients retry after a lost response.
 */
function settle(
  db: Database,
  uuid: string,
  side: "sender" | "receiver",
  me: Account,
  state: ContactRequest["state"]
): ContactRequest {
  // Accepts the open state and the wanted one, nothing else. A denied request can be denied again,
  // but an accepted one cannot: it matches neither 'open' nor 'denied' and counts as not found.
  // The side column ensures that only the proper party can settle it.
  const request =
    db.one<ContactRequest>(
      `SELECT * FROM contactRequests WHERE uuid = ? AND ${side} = ? AND state IN ('open', ?)`,
      uuid,
      me.id,
      state
    ) ?? refuse("not_found")
  db.run("UPDATE contactRequests SET state = ? WHERE uuid = ?", state, uuid)
  return request
}
