// npm start: the local league and the app on one address.
import { installPackages, run } from './setUp.mjs'

const quietExpo = { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' }

installPackages()
console.log('Building the app for the browser ...')
run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], {
  env: quietExpo,
  stdio: ['ignore', 'ignore', 'inherit'],
})
run('npx', ['tsx', 'server/main.ts'])
