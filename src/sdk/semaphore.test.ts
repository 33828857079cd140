/*
 * Checks the order in which a semaphore grants its permits, and what happens to waiters on
 * release, on a capacity change and on a purge. Tasks are names, and the tests compare the
 * recorded order after pending promise callbacks have run.
 */
import { expect, test } from "vitest"
import { Semaphore } from "./semaphore"

/** Acquires permits under a name and records the order in which they are granted. */
function queue(semaphore: Semaphore) {
  const admitted: string[] = []
  const refused: unknown[] = []
  const acquire = (name: string) =>
    void semaphore.acquire().then(
      () => admitted.push(name),
      (reason: unknown) => refused.push(reason)
    )
  return { admitted, refused, acquire }
}

/**
 * A timer fires after the queued promise callbacks, so grants made so far are recorded by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

test("a released permit goes to the first waiter, not to a caller that acquires in the same tick", async () => {
  const mutex = new Semaphore()
  const { admitted, acquire } = queue(mutex)
  for (const name of ["A", "B", "C"]) acquire(name)
  await settled()
  expect(admitted).toEqual(["A"])

  mutex.release()
  // The release has already handed the permit to B, so the count is 1 again and D queues behind C.
  acquire("D")
  await settled()
  expect(admitted).toEqual(["A", "B"])
  expect(mutex.count()).toBe(1)

  mutex.release()
  mutex.release()
  await settled()
  expect(admitted).toEqual(["A", "B", "C", "D"])
})

test("releasing without holding a permit does not create an extra one", async () => {
  const mutex = new Semaphore()
  // Without the guard at zero, the count would drop to -1 and admit both A and B.
  mutex.release()
  const { admitted, acquire } = queue(mutex)
  acquire("A")
  acquire("B")
  await settled()
  expect(admitted).toEqual(["A"])
})

test("raising the capacity admits one waiter, and the others follow with each release", async () => {
  const semaphore = new Semaphore(0)
  const { admitted, acquire } = queue(semaphore)
  for (const name of ["A", "B", "C"]) acquire(name)
  semaphore.setMax(2)
  acquire("D")
  await settled()
  // The raise admits A only, leaving the count at 1 of 2, so D takes the free permit ahead of B
  // and C.
  expect(admitted).toEqual(["A", "D"])
  semaphore.release()
  await settled()
  expect(admitted).toEqual(["A", "D", "B"])
})

test("a purge rejects all waiters and frees the permits", async () => {
  const mutex = new Semaphore()
  const { admitted, refused, acquire } = queue(mutex)
  for (const name of ["A", "B", "C"]) acquire(name)
  // A holds the permit, so just B and C are rejected. The count returns to 0, which admits D
  // although A never released.
  expect(mutex.purge()).toBe(2)
  acquire("D")
  await settled()
  expect(refused).toEqual(["Task has been purged", "Task has been purged"])
  expect(admitted).toEqual(["A", "D"])
})
