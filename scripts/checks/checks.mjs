// Every check of the project, by the name that `npm test -- <name>` takes. `share` is the part of the
// machine that it keeps busy; $WORKERS says how many processes that is.
const EXPO = 'EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 CI=1 npx expo export --max-workers $WORKERS'

export const CHECKS = [
  { name: 'web', share: 1 / 4, command: 'node scripts/buildWeb.mjs' },
  { name: 'unit', share: 1 / 2, command: 'npx jest --silent --maxWorkers $WORKERS' },
  { name: 'types', share: 1 / 8, command: 'npx tsc --noEmit && npx tsc --noEmit -p src' },
  { name: 'browser', share: 0, command: 'node scripts/checks/installBrowser.mjs' },
  {
    name: 'gallery',
    share: 1 / 4,
    command: `ROOT=gallery/Gallery ${EXPO} --platform web --output-dir dist/gallery`,
  },
  {
    name: 'e2e',
    needs: ['web', 'browser'],
    share: 1 / 2,
    command: 'node scripts/checks/browserTests.mjs e2e',
  },
  {
    name: 'kit',
    needs: ['gallery', 'browser'],
    share: 1 / 2,
    command: 'node scripts/checks/browserTests.mjs gallery',
  },
  {
    name: 'android',
    share: 1 / 4,
    // Where HERMES names the script engine of Android phones, the app runs in it: as a script, not as
    // bytecode, so that faults are told with their lines.
    command: `${EXPO} --platform android --output-dir .tmp/android \${HERMES:+--no-bytecode --no-minify} && node scripts/checks/phoneTests.mjs`,
  },
  {
    name: 'bench',
    needs: ['web', 'gallery', 'browser'],
    share: 1 / 8,
    command: 'node scripts/checks/benchmarks.mjs',
  },
  { name: 'gradle', share: 1 / 8, command: 'node scripts/checks/gradleProject.mjs' },
  {
    name: 'layers',
    share: 1 / 8,
    command: 'npx depcruise --config .dependency-cruiser.cjs index.ts src server journeys gallery',
  },
  {
    name: 'lint',
    share: 1 / 8,
    command: 'npx biome check --error-on-warnings . && node scripts/checks/fileNames.mjs',
  },
]
