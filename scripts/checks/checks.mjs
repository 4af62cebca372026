// All checks of the project. `npm test -- <name>` runs one. Each command uses one core, and free
// cores take the commands in the order of this table. A check starts once all of its `needs` have
// passed.
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'

const EXPO = 'EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 CI=1 npx expo export --max-workers $WORKERS'
const BROWSER = 'node scripts/checks/inBrowser.mjs'

/** One command for each file. The largest files come first, since they usually take longest. */
const eachFile = (folder, ending, command) =>
  readdirSync(folder)
    .filter((name) => name.endsWith(ending))
    .map((name) => join(folder, name))
    .sort((one, other) => statSync(other).size - statSync(one).size)
    .map((file) => command(file))

const browserTests = (folder) =>
  eachFile(folder, '.test.ts', (file) => `${BROWSER} e2e/support/runFiles.ts ${file}`)

/** The tests whose path matches `paths`, in several commands. */
const unitTests = (paths, parts) =>
  Array.from(
    { length: parts },
    (_, index) => `npx jest --silent --maxWorkers 1 --shard ${index + 1}/${parts} '${paths}'`,
  )

export const CHECKS = [
  {
    name: 'lint',
    commands: ['npx biome check --error-on-warnings .', 'node scripts/checks/fileNames.mjs'],
  },
  { name: 'types', commands: ['npx tsc --noEmit', 'npx tsc --noEmit -p src'] },
  {
    name: 'layers',
    commands: [
      'npx depcruise --config .dependency-cruiser.cjs index.ts src server journeys gallery',
    ],
  },
  { name: 'unused', commands: ['npx knip --include files'] },
  { name: 'browser', commands: ['node scripts/checks/installBrowser.mjs'] },
  { name: 'web', commands: ['node scripts/buildWeb.mjs'] },
  {
    name: 'gallery',
    commands: [`ROOT=gallery/Gallery ${EXPO} --platform web --output-dir dist/gallery`],
  },
  {
    name: 'journeys',
    commands: [
      // A whole season takes minutes, so these start first.
      ...unitTests('/journeys/whole[^/]*$', 2),
      ...unitTests('/journeys/(?!whole)[^/]*$', 3),
    ],
  },
  {
    name: 'android',
    // If HERMES names the script engine of Android phones, the app also runs in it. It gets the
    // plain script instead of bytecode, so that errors have line numbers.
    commands: [
      `${EXPO} --platform android --output-dir .tmp/android \${HERMES:+--no-bytecode --no-minify} && node scripts/checks/phoneTests.mjs`,
    ],
  },
  { name: 'gradle', commands: ['node scripts/checks/gradleProject.mjs'] },
  { name: 'e2e', needs: ['web', 'browser'], commands: browserTests('e2e') },
  { name: 'kit', needs: ['gallery', 'browser'], commands: browserTests('gallery') },
  {
    name: 'bench',
    needs: ['web', 'gallery', 'browser'],
    // `--quick` only checks that a benchmark still works. Run it by itself to measure.
    commands: eachFile('bench', '.ts', (file) => `${BROWSER} ${file} --quick`),
  },
  { name: 'unit', commands: unitTests('^(?!.*/journeys/[^/]*$)', 12) },
]
