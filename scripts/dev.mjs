// npm run dev: serves the local league and the app at one address. Changes in `src` show at once,
// without restarting the league.
import { spawn } from 'node:child_process'
import { createServer, request } from 'node:http'
import { connect } from 'node:net'
import { text } from 'node:stream/consumers'
import { checkPort, installPackages } from './setUp.mjs'

const port = Number(process.env.PORT) || 4100
const LEAGUE = port + 1
const APP = port + 2

/** Paths that belong to the app's development server, such as its web sockets and logs. */
const APP_LINES = /^\/(expo-dev-plugins|hot|logs|message|symbolicate)\b/

/** The start of the league's reply to a path that none of its backends has. */
const IS_NO_BACKEND = /^\{"id":"(notBuilt|unknownRoute)"/

const send = (asked, upstreamPort) => {
  const { headers, method, url: path } = asked
  return asked.pipe(request({ headers, method, path, port: upstreamPort }))
}

const passOn = (reply, answer) => {
  answer.writeHead(reply.statusCode ?? 502, reply.headers)
  reply.pipe(answer)
}

const askApp = (asked, answer) =>
  send(asked, APP)
    .on('response', (reply) => passOn(reply, answer))
    .on('error', () => {
      if (answer.headersSent) answer.destroy()
      else answer.writeHead(503, { 'Retry-After': '1' }).end('The app is still starting.')
    })

const askLeague = (asked, answer) => {
  const question = send(asked, LEAGUE)
  question.on('response', async (reply) => {
    if (reply.statusCode !== 404) return passOn(reply, answer)
    const refusal = await text(reply)
    if (asked.method === 'GET' && IS_NO_BACKEND.test(refusal)) askApp(asked, answer)
    else answer.writeHead(404, reply.headers).end(refusal)
  })
  question.on('error', () => answer.destroy())
  answer.on('close', () => question.destroy())
}

const front = createServer((asked, answer) => {
  if (APP_LINES.test(asked.url ?? '')) askApp(asked, answer)
  else askLeague(asked, answer)
})

front.on('upgrade', ({ headers, url = '/' }, socket, head) => {
  const upstream = connect(APP_LINES.test(url) ? APP : LEAGUE, 'localhost', () => {
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`)
    upstream.write(`GET ${url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`)
    upstream.write(head)
    socket.pipe(upstream).pipe(socket)
  })
  upstream.on('error', () => socket.destroy())
  socket.on('error', () => upstream.destroy())
})

const run = (command, env) =>
  spawn(command, { env: { ...process.env, ...env }, shell: true, stdio: 'inherit' })

await checkPort(port)
installPackages()
front.listen(port, '127.0.0.1', () => {
  // `WEB_ROOT` has no browser build, so the app's pages come from the development server.
  run('npx tsx server/main.ts', { PORT: String(LEAGUE), WEB_ROOT: '.tmp/no-build' })
  run(`npx expo start --port ${APP}`, {
    BROWSER: 'none',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    EXPO_PUBLIC_APP_ENV: '2',
  })
  console.log(`The app opens at http://localhost:${port}`)
})
