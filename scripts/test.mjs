// npm test: every check, side by side; npm test -- unit e2e: those alone.
import { spawn } from 'node:child_process'
import { CHECKS } from './checks/checks.mjs'
import { installPackages } from './setUp.mjs'

const AT_ONCE = 4

const wanted = process.argv.slice(2)
const unknown = wanted.filter((name) => !CHECKS.some((check) => check.name === name))
if (unknown.length) {
  console.error(
    `No such check: ${unknown.join(', ')}. There are ${CHECKS.map((c) => c.name).join(', ')}.`,
  )
  process.exit(2)
}

const runCheck = ({ name, command }) =>
  new Promise((resolve) => {
    const started = Date.now()
    const output = []
    const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] })
    child.stdout.on('data', (chunk) => output.push(chunk))
    child.stderr.on('data', (chunk) => output.push(chunk))
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0)
      const text = Buffer.concat(output).toString().trimEnd()
      console.log(`\n${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`)
      console.log(code === 0 ? text.split('\n').slice(-6).join('\n') : text)
      resolve({ name, passed: code === 0 })
    })
  })

const skip = ({ name, after }) => {
  console.log(`\nFAILED ${name}: it needs ${after}, which has failed`)
  return { name, passed: false }
}

/** Runs the checks a few at a time; one that builds on another waits for it. */
const runAll = async (checks) => {
  const running = new Map()
  const slots = Array.from({ length: AT_ONCE }, () => Promise.resolve())
  for (const check of checks) {
    const free = await Promise.race(slots.map((slot, index) => slot.then(() => index)))
    const before = running.get(check.after) ?? Promise.resolve({ passed: true })
    const result = before.then(({ passed }) => (passed ? runCheck(check) : skip(check)))
    running.set(check.name, result)
    slots[free] = result
  }
  return Promise.all(running.values())
}

installPackages()
const withWhatTheyNeed = CHECKS.filter(
  ({ name }) =>
    !wanted.length ||
    wanted.includes(name) ||
    CHECKS.some(({ after, name: other }) => after === name && wanted.includes(other)),
)
const results = await runAll(withWhatTheyNeed)
const failed = results.filter(({ passed }) => !passed)
console.log(`\nChecks: ${results.length - failed.length} passed, ${failed.length} failed`)
if (failed.length) {
  console.log(`Failed: ${failed.map(({ name }) => name).join(', ')}`)
  process.exit(1)
}
