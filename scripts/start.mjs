// npm start: the local league and the app on one address.
import { once } from 'node:events'
import { createServer } from 'node:net'
import { installPackages, run } from './setUp.mjs'

const port = Number(process.env.PORT) || 4100

/** Asked first, so that nobody waits for a build that can't be opened. */
const checkPort = async () => {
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

await checkPort()
installPackages()
console.log('Building the app for the browser ...')
run('node', ['scripts/buildWeb.mjs'], { stdio: ['ignore', 'ignore', 'inherit'] })
run('npx', ['tsx', 'server/main.ts'])
