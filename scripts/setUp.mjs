// Everything a fresh checkout needs before a command can run; only Node.js is taken for granted.
import { spawnSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'

const INSTALLED = 'node_modules/.package-lock.json'

const isInstalled = () =>
  existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs

export const run = (command, args, options = {}) => {
  const { error, signal, status } = spawnSync(command, args, { stdio: 'inherit', ...options })
  if (error) throw error
  if (signal) console.error(`${signal} has ended ${[command, ...args].join(' ')}`)
  if (status !== 0) process.exit(status ?? 1)
}

export const installPackages = () => {
  if (isInstalled()) return
  console.log('Installing the packages (a minute or two, once) ...')
  run('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'])
}
