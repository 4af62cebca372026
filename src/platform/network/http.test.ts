/*
 * Runs `httpRequest` and the browser's `sendRequest` against a real server on this machine, so
 * that broken connections and cut-off bodies come from actual sockets. Each path in `ROUTES`
 * stands for one kind of reply or failure, and a test chooses its case by the path. The server and
 * the tests share `toBreak`, which a test sets before it asks for "/unsteady".
 */
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { runInThisContext } from 'node:vm'
import { httpRequest } from './http'
import { sendRequest } from './sendRequest.web'

/** Number of connections that "/unsteady" still breaks. */
let toBreak = 0

/** Not valid as text. */
const PICTURE = Buffer.from([0x89, 0x50, 0xff, 0x00, 0xfe])

const ROUTES: Record<string, RequestListener> = {
  '/refused': (_request, reply) => reply.writeHead(403).end('{"error":"no"}'),
  '/picture': (_request, reply) =>
    reply.writeHead(200, { 'Content-Type': 'image/png' }).end(PICTURE),
  '/empty': (_request, reply) => reply.writeHead(204).end(),
  '/dropped': (request) => request.socket.destroy(),
  '/half': (request, reply) => {
    // Announces 100 bytes but sends 8, and breaks the connection only after these are written, so
    // the client has a status before the body fails.
    reply.writeHead(200, { 'Content-Length': 100 })
    reply.write('{"half":', () => request.socket.destroy())
  },
  // What Android returns for a reply that breaks off.
  '/shortened': (_request, reply) => reply.end('{"half":'),
  '/silent': () => undefined,
  '/unsteady': (request, reply) => {
    // Set to 1, it drops to 0 for the first request, which is cut off, and to -1 for the second,
    // which gets its 204.
    toBreak -= 1
    if (toBreak < 0) reply.writeHead(204).end()
    else request.socket.destroy()
  },
}

const server = createServer((request, reply) => ROUTES[request.url ?? '']?.(request, reply))
let origin = ''

beforeAll(async () => {
  // The test setup replaces `fetch` with one that always fails.
  globalThis.fetch = runInThisContext('fetch')
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const { port } = server.address() as AddressInfo
  origin = `http://127.0.0.1:${port}`
})

afterAll(() => {
  // `close` by itself only refuses new connections, and one that is still open could keep the
  // server alive.
  server.closeAllConnections()
  server.close()
})

test('a refusal resolves with its reply', async () => {
  const reply = await httpRequest(`${origin}/refused`)
  expect(reply.status).toBe(403)
  expect(await reply.json()).toEqual({ error: 'no' })
})

test('a picture keeps its bytes', async () => {
  const { blob } = await httpRequest(`${origin}/picture`)
  const bytes = (await (await blob?.())?.arrayBuffer()) ?? new ArrayBuffer()
  expect([...new Uint8Array(bytes)]).toEqual([...PICTURE])
})

test('an empty reply has an empty text and no JSON', async () => {
  const reply = await httpRequest(`${origin}/empty`, { method: 'DELETE' })
  expect(await reply.text()).toBe('')
  // The request itself resolves: an empty body doesn't begin like JSON, so the error waits until
  // `json` is called.
  await expect(reply.json()).rejects.toThrow(SyntaxError)
})

test.each([
  ['a connection that breaks', '/dropped'],
  ['an incomplete reply', '/half'],
  ['JSON without its end', '/shortened'],
  ['a server that doesn’t answer', '/silent'],
])('%s is a failed request', async (_name, path) => {
  // Only "/silent" needs the short limit, since the other paths fail by themselves.
  const request = httpRequest(`${origin}${path}`, { timeout: 200 })
  await expect(request).rejects.toThrow('Network request failed')
})

test('a missing server is a failed request', async () => {
  await expect(httpRequest('http://127.0.0.1:1/')).rejects.toThrow('Network request failed')
})

test('in a browser, a load that gets lost is sent once more, but not a change', async () => {
  const url = `${origin}/unsteady`
  toBreak = 1
  expect((await sendRequest(url, {}, true)).status).toBe(204)
  toBreak = 1
  await expect(sendRequest(url, {}, false)).rejects.toThrow()
  // Two breaks use up the single repeat, so even a load fails.
  toBreak = 2
  await expect(sendRequest(url, {}, true)).rejects.toThrow()
})

test('in a browser, a request that failed while the app was loading is sent again', async () => {
  const url = `${origin}/empty`
  // The last argument of `sendRequest` is false below, so the repeat is due to the failed early
  // reply and not to the rule for loads.
  window.earlyAnswer = { url, reply: Promise.reject(new TypeError('Failed to fetch')) }
  expect((await sendRequest(url, {}, false)).status).toBe(204)
})
