// Every check of the project, by the name that `npm test -- <name>` takes.
const EXPO = 'EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 CI=1 npx expo'

export const CHECKS = [
  { name: 'types', command: 'npx tsc --noEmit' },
  { name: 'lint', command: 'npx biome check --error-on-warnings .' },
  {
    name: 'layers',
    command: 'npx depcruise --config .dependency-cruiser.cjs index.ts src server journeys gallery',
  },
  { name: 'unit', command: 'npx jest --silent' },
  { name: 'android', command: `${EXPO} export --platform android --output-dir .tmp/android` },
  { name: 'gradle', command: 'node scripts/checks/gradleProject.mjs' },
  { name: 'web', command: `${EXPO} export --platform web --output-dir dist/web` },
  { name: 'e2e', after: 'web', command: 'node scripts/checks/e2e.mjs e2e' },
  {
    name: 'gallery',
    command: `ROOT=gallery/Gallery ${EXPO} export --platform web --output-dir dist/gallery`,
  },
  { name: 'kit', after: 'gallery', command: 'node scripts/checks/e2e.mjs gallery' },
]
