// npm run dev: serves the local league and the app at one address. Changes in `src` show at once.
// After a change in `server`, only the league restarts, and requests wait until it is back.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer, request } from 'node:http'
import { connect } from 'node:net'
import { createInterface } from 'node:readline'
import { json, text } from 'node:stream/consumers'
import { setTimeout } from 'node:timers/promises'
import { stripVTControlCharacters } from 'node:util'
import { PROGRAMS } from './programs.mjs'
import { checkPort, installPackages } from './setUp.mjs'

const port = Number(process.env.PORT) || 4100
const LEAGUE = port + 1
const APP = port + 2

/** Paths that belong to the app's development server, such as its web sockets and logs. */
const APP_LINES = /^\/(expo-dev-plugins|hot|logs|message|symbolicate)\b/

/** Runs the league, and again after each change of its files. New files count too. */
const WATCHED_LEAGUE = [
  ...[PROGRAMS.tsx, 'watch', '--clear-screen=false'],
  ...['--include', 'server/**/*.ts', '--exclude', '**/*.test.ts', 'server/main.ts'],
]

/** Prints type errors, and again after each change. */
const TYPE_ERRORS = [PROGRAMS.tsc, '--noEmit', '--watch', '--preserveWatchOutput']

/** The start of the league's reply to a path that none of its backends has. */
const IS_NO_BACKEND = /^\{"id":"(notBuilt|unknownRoute)"/

const send = (asked, upstreamPort) => {
  const { method, url: path } = asked
  // Compression takes time, and this script reads some replies itself.
  const headers = { ...asked.headers, 'accept-encoding': 'identity' }
  return asked.pipe(request({ headers, method, path, port: upstreamPort }))
}

const passOn = (reply, answer) => {
  answer.writeHead(reply.statusCode ?? 502, reply.headers)
  reply.pipe(answer)
}

const refuse = (answer, reason) => {
  if (answer.headersSent) return answer.destroy()
  // A page with this answer loads again after two seconds.
  const headers = { 'Content-Type': 'text/plain; charset=utf-8', Refresh: '2', 'Retry-After': '1' }
  answer.writeHead(503, headers).end(reason)
}

/** Sends a script that shows why the app's own can't be built, until it can. */
const explain = async (reply, answer) => {
  const { message } = await json(reply)
  answer.writeHead(200, { 'Content-Type': 'text/javascript' }).end(`
    document.body.style.whiteSpace = 'pre-wrap'
    document.body.textContent = ${JSON.stringify(stripVTControlCharacters(message))}
    setTimeout(() => location.reload(), 2000)
  `)
}

const askApp = (asked, answer) =>
  send(asked, APP)
    .on('response', (reply) => {
      const isBroken = reply.statusCode === 500 && asked.headers['sec-fetch-dest'] === 'script'
      if (isBroken) explain(reply, answer)
      else passOn(reply, answer)
    })
    .on('error', () => refuse(answer, 'The app is still starting.'))

/** Resolves once the league accepts connections, or after 15 seconds. */
const leagueOpens = async (tries = 60) => {
  const line = connect(LEAGUE, 'localhost')
  const isOpen = await once(line, 'connect').catch(() => false)
  line.destroy()
  if (isOpen || tries === 0) return
  await setTimeout(250)
  await leagueOpens(tries - 1)
}

const askLeague = async (asked, answer) => {
  await leagueOpens()
  if (answer.destroyed) return
  const question = send(asked, LEAGUE)
  question.on('response', async (reply) => {
    if (reply.statusCode !== 404) return passOn(reply, answer)
    const refusal = await text(reply)
    if (asked.method === 'GET' && IS_NO_BACKEND.test(refusal)) askApp(asked, answer)
    else answer.writeHead(404, reply.headers).end(refusal)
  })
  question.on('error', () => refuse(answer, 'The league isn’t running. The terminal says why.'))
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

/**
 * What the other programs print about themselves. Their addresses show no app, since it needs both
 * the league and the app's development server.
 */
const NOT_TOLD = [
  /^Starting (project|Metro)/,
  /^Using src\/app as the root directory for Expo Router/,
  /^Waiting on http/,
  /^The league is open at/,
  /^Logs for your project/,
  /React Native DevTools/,
  // The compiler's lines between its errors.
  /^\S+ (AM|PM) - |^\[\S+ (AM|PM)\] /,
]

const tell = (line) => {
  const words = stripVTControlCharacters(line).trim()
  if (words && !NOT_TOLD.some((pattern) => pattern.test(words))) console.log(line)
}

/** Runs a script of Node.js beside this one. When one of them ends, all end. */
const runBeside = (args, env = {}) => {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }), ...env },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  createInterface({ input: child.stdout }).on('line', tell)
  child.on('exit', (code) => process.exit(code ?? 1))
  process.on('exit', () => child.kill())
}
for (const signal of ['SIGHUP', 'SIGINT', 'SIGTERM']) process.on(signal, () => process.exit())
// If npm is ended from outside, it leaves its scripts running.
const { ppid: parent } = process
if (process.env.npm_command) setInterval(() => process.ppid === parent || process.exit(), 1000)

/** Resolves once the page and its script have loaded. The first script takes Expo a while. */
const appAnswers = async (address) => {
  const page = await fetch(address).catch(() => undefined)
  if (!page?.ok) {
    await setTimeout(500)
    return appAnswers(address)
  }
  const [, script] = (await page.text()).match(/<script src="([^"]+)"/) ?? []
  if (script) await (await fetch(new URL(script, address))).arrayBuffer()
}

for (const each of [port, LEAGUE, APP]) await checkPort(each)
installPackages()
front.listen(port, '127.0.0.1', async () => {
  const league = {
    PORT: String(LEAGUE),
    // After a restart, the season goes on from the same start.
    SEASON_STARTED_AT: String(Date.now()),
    // There is no browser build, so the app's pages come from the development server.
    WEB_ROOT: '.tmp/no-build',
  }
  console.log('Starting the league and the app. The first start takes a minute or two ...')
  runBeside(WATCHED_LEAGUE, league)
  runBeside([PROGRAMS.expo, 'start', '--port', String(APP)], {
    BROWSER: 'none',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    EXPO_PUBLIC_APP_ENV: '2',
  })
  const address = `http://localhost:${port}`
  await appAnswers(address)
  console.log(`The app opens at ${address}`)
  runBeside(TYPE_ERRORS)
})
