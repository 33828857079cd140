/*
 * Exercises the Node host on a real temporary folder and a real loopback server, so the assertions
 * see what the disk and the socket do. The file tests change things through `files`, then check
 * both the target and `.unfinished`, which must be empty after a discard and after a failed move.
 * The request test has its body echoed back and compares the answer and the progress sums with it.
 */
import { mkdtemp, readdir, readFile, writeFile } from "node:fs/promises"
import { createServer } from "node:http"
import type { AddressInfo } from "node:net"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { expect, test } from "vitest"
import { nodeHost } from "./node"

test("a file replaces the existing one only once it is completely written", async () => {
  const folder = await mkdtemp(join(tmpdir(), "orvex-host-"))
  const { files } = nodeHost({ address: "", folder })
  const path = join(folder, "new", "file")

  const first = await files!.create(path)
  // The second half goes first, so the file reads 1, 2, 3, 4 only if each write honours its
  // offset.
  await first.write(new Uint8Array([3, 4]), 2)
  await first.write(new Uint8Array([1, 2]), 0)
  // Until `finish` renames it, the data lies under a random name in `.unfinished`.
  expect(await files!.stat(path)).toBeNull()
  await first.finish()

  const second = await files!.create(path)
  await second.write(new Uint8Array(100), 0)
  await second.discard()
  expect([...(await readFile(path))]).toEqual([1, 2, 3, 4])
  expect(await readdir(join(folder, ".unfinished"))).toEqual([])

  const open = await files!.open(path)
  expect([...(await open.read(1, 2))]).toEqual([2, 3])
  // One byte is left from offset 3, so the result is shortened, not padded to 100.
  expect([...(await open.read(3, 100))]).toEqual([4])
  await open.close()
})

test("a moved folder replaces the existing one and all its contents", async () => {
  const folder = await mkdtemp(join(tmpdir(), "orvex-host-"))
  const { files } = nodeHost({ address: "", folder })
  await files!.ensureFolder(join(folder, "old"))
  await writeFile(join(folder, "old", "left over"), "")
  await files!.ensureFolder(join(folder, "new"))
  await writeFile(join(folder, "new", "file"), "")
  await files!.move(join(folder, "new"), join(folder, "old"))
  // Without the early return for equal paths, the folder would be moved aside and the next rename
  // would find no source.
  await files!.move(join(folder, "old"), join(folder, "old"))
  expect(await files!.list(join(folder, "old"))).toEqual(["file"])
  expect(await files!.list(join(folder, "new"))).toEqual([])

  // Moving a folder into itself is an easy way to make the file system reject a move.
  await files!.ensureFolder(join(folder, "old", "inner"))
  // `old` is moved aside first and takes `inner` along, so the second rename fails and the former
  // folder must be restored.
  await expect(files!.move(join(folder, "old", "inner"), join(folder, "old"))).rejects.toThrow()
  expect(await files!.list(join(folder, "old"))).toEqual(["file", "inner"])
  expect(await files!.list(join(folder, ".unfinished"))).toEqual([])
})

test("a request reports the bytes transferred, and fails if the response is truncated", async () => {
  const server = createServer((request, response) => {
    const pieces: Buffer[] = []
    request.on("data", (piece: Buffer) => pieces.push(piece))
    request.on("end", () => {
      const body = Buffer.concat(pieces)
      response.writeHead(request.url === "/cut" ? 200 : 404, { "Content-Type": "x/y", "Content-Length": body.length })
      if (request.url === "/cut") response.write(body.subarray(1), () => response.destroy())
      else response.end(body)
    })
  }).listen(0, "127.0.0.1")
  await new Promise(listening => server.once("listening", listening))
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  const { http } = nodeHost({ address })

  // At 64 KiB per write, 300,000 bytes leave in five pieces, so the progress is a sum of several
  // reports.
  const body = new Uint8Array(300_000).map((_, index) => index)
  const moved = { sent: 0, received: 0 }
  const call = (path: string) =>
    http({
      method: "POST",
      url: address + path,
      headers: {},
      body,
      signal: new AbortController().signal,
      onMoved: (sent, received) => {
        moved.sent += sent
        moved.received += received
      }
    })
  expect(await call("/")).toEqual({ status: 404, contentType: "x/y", body })
  expect(moved).toEqual({ sent: body.length, received: body.length })
  await expect(call("/cut")).rejects.toThrow()
  server.close()
  server.closeAllConnections()
})
