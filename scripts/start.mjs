// npm start: the local league and the app on one address.
import { run } from './programs.mjs'
import { checkPort, installPackages } from './setUp.mjs'

const port = Number(process.env.PORT) || 4100

// The port is checked before the build, which would be useless without it.
await checkPort(port)
installPackages()
console.log('Building the app for the browser ...')
run(['scripts/buildWeb.mjs'], { stdio: ['ignore', 'ignore', 'inherit'] })
run(['--import', 'tsx', 'server/main.ts'])
