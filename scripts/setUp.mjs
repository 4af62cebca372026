// Shared by the scripts. Imports no packages, since they may not be installed yet.
import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, statSync } from 'node:fs'
import { createServer } from 'node:net'

const INSTALLED = 'node_modules/.package-lock.json'

const isInstalled = () =>
  existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs

export const installPackages = () => {
  if (isInstalled()) return
  console.log('Installing the packages (a minute or two, once) ...')
  // Windows starts npm only through a shell.
  const install = 'npm ci --no-fund --no-audit --loglevel=error'
  const { status } = spawnSync(install, { shell: true, stdio: 'inherit' })
  if (status !== 0) process.exit(status ?? 1)
}

/** Exits with a message if the port can't be used. */
export const checkPort = async (port) => {
  try {
    const server = createServer().listen(port, '127.0.0.1')
    await once(server, 'listening')
    server.close()
  } catch ({ code }) {
    const fault = code === 'EADDRINUSE' ? 'is taken' : `can't be used (${code})`
    console.error(`Port ${port} ${fault}. Set PORT to a free one.`)
    process.exit(1)
  }
}
