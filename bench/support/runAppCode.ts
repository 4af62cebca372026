import { spawnSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'
import path from 'node:path'
import { build } from 'esbuild'

/** The parts of a web page that the browser files in `src/platform` need to run in Node.js. */
const PAGE = `
  globalThis.window = { location: { origin: 'http://127.0.0.1' } }
  globalThis.navigator ??= { userAgent: 'Node.js' }
`

/** Compiles and runs a script that imports the app's code. */
export const runAppCode = async (script: string) => {
  const outfile = `.tmp/bench/${script.replace(/\W/g, '-')}.cjs`
  mkdirSync('.tmp/bench', { recursive: true })
  await build({
    entryPoints: [script],
    outfile,
    bundle: true,
    platform: 'node',
    alias: { 'react-native': 'react-native-web' },
    banner: { js: PAGE },
    define: {
      __DEV__: 'false',
      // The local league finds its files relative to this folder.
      __dirname: JSON.stringify(path.resolve('server')),
      'process.env.EXPO_OS': '"web"',
    },
    external: ['fastify', '@fastify/*'],
    loader: { '.js': 'jsx' },
    mainFields: ['browser', 'module', 'main'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    logLevel: 'error',
  })
  const { status } = spawnSync(
    process.execPath,
    ['--expose-gc', outfile, ...process.argv.slice(2)],
    { stdio: 'inherit' },
  )
  process.exitCode = status ?? 1
}
