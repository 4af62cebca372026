// `npm test` runs every check, `npm test -- types e2e/feed.test.ts` only those and the tests at those
// paths, with the checks that they need. The commands of all checks wait in one queue, and as many run
// at once as the machine has cores and memory for.
import { spawn } from 'node:child_process'
import { availableParallelism, totalmem } from 'node:os'
import { CHECKS, checkOfPath } from './checks/checks.mjs'
import { installPackages } from './setUp.mjs'

const names = process.argv.slice(2)
const wanted = names.map((name) => CHECKS.find((check) => check.name === name) ?? checkOfPath(name))
const unknown = names.filter((_name, index) => !wanted[index])
if (unknown.length) {
  console.error(`Neither a check nor a file or folder with tests: ${unknown.join(', ')}.`)
  console.error(`The checks are ${CHECKS.map(({ name }) => name).join(', ')}.`)
  process.exit(2)
}

const needed = CHECKS.filter(({ name }) => wanted.some(({ needs }) => needs?.includes(name)))
/** The wanted checks and the ones that they need. `waiting` holds the commands still to run. */
const checks = [...(names.length ? new Set([...needed, ...wanted]) : CHECKS)].map((check) => ({
  ...check,
  failed: 0,
  running: 0,
  waiting: [...check.commands],
}))

const GIGABYTE = 2 ** 30
const FOR_OTHER_PROGRAMS = 2 * GIGABYTE
/** Tests that play a whole season need up to 2.9 GB, most commands half of that. */
const FOR_EACH_COMMAND = 2.6 * GIGABYTE
// A container can have less memory than its machine. 0 means that the limit is unknown.
const memory = Math.min(totalmem(), process.constrainedMemory() || totalmem())
const roomFor = Math.floor((memory - FOR_OTHER_PROGRAMS) / FOR_EACH_COMMAND)

/** How many commands run at once. */
const places = Math.max(1, Math.min(availableParallelism(), roomFor))
let freePlaces = places
/** Processes for each build. With few checks there are free places, so a build can use several. */
const WORKERS = String(Math.ceil(places / checks.length))

const hasPassed = ({ failed, running, waiting }) => !failed && !running && !waiting.length
const isReady = ({ needs = [], waiting }) =>
  waiting.length && checks.every((check) => !needs.includes(check.name) || hasPassed(check))

const startedAt = Date.now()
/** Such as 2:05. */
const timeSince = (moment) => {
  const seconds = Math.round((Date.now() - moment) / 1000)
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}

const { columns, isTTY: isTerminal } = process.stdout
const CLEAR_LINE = isTerminal ? '\r\x1b[K' : ''
const say = (text) => console.log(CLEAR_LINE + text)

const tellProgress = () => {
  const underWay = checks
    .filter(({ running }) => running)
    .map(({ commands, name, running, waiting }) => {
      const done = commands.length - waiting.length - running
      return commands.length > 1 ? `${name} ${done}/${commands.length}` : name
    })
  const text = `${timeSince(startedAt)}: ${underWay.join(', ')}`
  if (isTerminal) process.stdout.write(CLEAR_LINE + text.slice(0, columns - 1))
  else console.log(text)
}

const start = (check) => {
  const command = check.waiting.shift()
  const output = []
  const child = spawn(process.execPath, command, {
    env: { ...process.env, WORKERS, ...check.env },
    stdio: ['ignore', 'pipe', 'pipe'],
  })
  child.stdout.on('data', (chunk) => output.push(chunk))
  child.stderr.on('data', (chunk) => output.push(chunk))
  child.on('close', (code) => {
    freePlaces++
    check.running--
    const text = Buffer.concat(output).toString().trimEnd()
    for (const [note] of text.matchAll(/^Note: .*/gm)) say(note)
    if (code !== 0) {
      check.failed++
      say(`\nFAILED ${check.name}: node ${command.join(' ')}\n${text}\n`)
    } else if (check.isShown) say(text)
    if (hasPassed(check)) say(`ok     ${check.name} (${timeSince(check.startedAt)})`)
    startNext()
  })
  freePlaces--
  check.running++
  check.startedAt ??= Date.now()
}

const startNext = () => {
  for (let check = checks.find(isReady); check && freePlaces; check = checks.find(isReady)) {
    start(check)
  }
  if (freePlaces === places) finish()
}

const finish = () => {
  clearInterval(progress)
  const failed = checks.filter((check) => !hasPassed(check))
  for (const { name, needs, waiting } of failed) {
    if (waiting.length) say(`FAILED ${name}: not run, since it needs ${needs.join(' and ')}`)
  }
  say(`\nChecks: ${checks.length - failed.length} passed, ${failed.length} failed`)
  if (!failed.length) return
  console.log(`Failed: ${failed.map(({ name }) => name).join(', ')}`)
  process.exitCode = 1
}

installPackages()
const progress = setInterval(tellProgress, isTerminal ? 1000 : 30_000)
startNext()
tellProgress()
