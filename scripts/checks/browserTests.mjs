// Drives a browser build in a real browser: some processes side by side, each with a browser and
// with its share of the folder's test files.
import { spawn } from 'node:child_process'
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { findBrowser } from './browser.mjs'

const [folder] = process.argv.slice(2)
const workers = Number(process.env.WORKERS) || 3

/** The largest files first, each to whoever has least to do. */
const share = (files) => {
  const shares = Array.from({ length: workers }, () => ({ files: [], size: 0 }))
  for (const { name, size } of files.toSorted((one, other) => other.size - one.size)) {
    const [idlest] = shares.toSorted((one, other) => one.size - other.size)
    idlest.files.push(name)
    idlest.size += size
  }
  return shares.map(({ files }) => files).filter(({ length }) => length)
}

const runFiles = (files) =>
  new Promise((resolve) => {
    const output = []
    const child = spawn(
      process.execPath,
      ['--import', 'tsx', '--test-reporter=spec', 'e2e/support/runFiles.ts', ...files],
      { env: { ...process.env, CHROMIUM: findBrowser() }, stdio: ['ignore', 'pipe', 'pipe'] },
    )
    child.stdout.on('data', (chunk) => output.push(chunk))
    child.stderr.on('data', (chunk) => output.push(chunk))
    child.on('close', (code) => {
      if (code !== 0) console.log(Buffer.concat(output).toString())
      resolve(code === 0)
    })
  })

const files = readdirSync(folder)
  .filter((name) => name.endsWith('.test.ts'))
  .map((name) => ({ name: join(folder, name), size: statSync(join(folder, name)).size }))
const passed = await Promise.all(share(files).map(runFiles))
if (!passed.every(Boolean)) process.exit(1)
console.log(`${files.length} files passed`)
