// npm test: every check, side by side; npm test -- unit e2e: those alone.
import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { CHECKS } from './checks/checks.mjs'
import { installPackages } from './setUp.mjs'

const wanted = process.argv.slice(2)
const unknown = wanted.filter((name) => !CHECKS.some((check) => check.name === name))
if (unknown.length) {
  console.error(
    `No such check: ${unknown.join(', ')}. There are ${CHECKS.map((c) => c.name).join(', ')}.`,
  )
  process.exit(2)
}

/** With all that they build on. */
const checks = CHECKS.filter(
  ({ name }) =>
    !wanted.length ||
    wanted.includes(name) ||
    CHECKS.some((check) => check.needs?.includes(name) && wanted.includes(check.name)),
)
/** A few checks alone have the whole machine to themselves. */
const claimed = Math.min(
  1,
  checks.reduce((sum, { share }) => sum + share, 0),
)

const cores = availableParallelism()

/** Each keeps one core busy at least, but for those that only look something up. */
const coresFor = ({ share }) => share && Math.max(1, Math.round((cores * share) / claimed))

const runCheck = ({ command, name, share }) =>
  new Promise((resolve) => {
    const started = Date.now()
    const output = []
    const workers = coresFor({ share }) || 1
    const child = spawn(command, {
      env: { ...process.env, WORKERS: String(workers) },
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
    })
    child.stdout.on('data', (chunk) => output.push(chunk))
    child.stderr.on('data', (chunk) => output.push(chunk))
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0)
      const text = Buffer.concat(output).toString().trimEnd()
      console.log(`\n${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`)
      console.log(code === 0 ? text.split('\n').slice(-6).join('\n') : text)
      resolve(code === 0)
    })
  })

let idleCores = cores
const waiting = []

/** Runs the check once the machine has room for it. */
const runInTurn = async (check) => {
  const needed = coresFor(check)
  while (needed > idleCores) await new Promise((wake) => waiting.push(wake))
  idleCores -= needed
  const hasPassed = await runCheck(check)
  idleCores += needed
  for (const wake of waiting.splice(0)) wake()
  return hasPassed
}

const results = new Map()

const runAfterNeeds = async (check) => {
  for (const need of check.needs ?? []) {
    if (await results.get(need)) continue
    console.log(`\nFAILED ${check.name}: it needs ${need}, which has failed`)
    return false
  }
  return runInTurn(check)
}

installPackages()
for (const check of checks) results.set(check.name, runAfterNeeds(check))
const failed = []
for (const [name, result] of results) if (!(await result)) failed.push(name)
console.log(`\nChecks: ${results.size - failed.length} passed, ${failed.length} failed`)
if (failed.length) {
  console.log(`Failed: ${failed.join(', ')}`)
  process.exit(1)
}
