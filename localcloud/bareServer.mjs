import { mkdirSync } from "node:fs"
import { readFile, writeFile } from "node:fs/promises"
import { createServer } from "node:http"
import { join } from "node:path"

// The benchmark's baseline: a server that only writes request bodies to files and serves them again.
const folder = process.argv[2]
mkdirSync(folder, { recursive: true })

const server = createServer(async (request, response) => {
  const path = join(folder, request.url.slice(1))
  if (request.method === "GET") return response.end(await readFile(path))
  const pieces = []
  for await (const piece of request) pieces.push(piece)
  await writeFile(path, Buffer.concat(pieces))
  response.end("{}")
})
server.listen(0, "127.0.0.1", () => process.stdout.write(`http://127.0.0.1:${server.address().port}\n`))
