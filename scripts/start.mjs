// npm start: the local league and the app on one address.
import { checkPort, installPackages, run } from './setUp.mjs'

const port = Number(process.env.PORT) || 4100

// The port is checked before the build, which would be useless without it.
await checkPort(port)
installPackages()
console.log('Building the app for the browser ...')
run('node', ['scripts/buildWeb.mjs'], { stdio: ['ignore', 'ignore', 'inherit'] })
run('npx', ['tsx', 'server/main.ts'])
