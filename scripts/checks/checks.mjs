// All checks of the project. Free cores take the commands in the order of this table: what to run in
// Node.js, as a list of arguments. A check starts once all of its `needs` have passed.
import { existsSync, readdirSync, statSync } from 'node:fs'
import { join, relative, sep } from 'node:path'
import { OFFLINE, PROGRAMS } from '../programs.mjs'

const { biome, depcruise, expo, jest, knip, tsc } = PROGRAMS

/**
 * Tests create a lot of garbage, and run most of their code only a few times. Node.js 20 optimizes
 * such code too early. Later versions don't, and lack the option.
 */
const FOR_TESTS = [
  '--max-semi-space-size=64',
  ...(process.version.startsWith('v20.') ? ['--interrupt-budget=400000'] : []),
]
const BROWSER = [...FOR_TESTS, 'scripts/checks/inBrowser.mjs']
const JEST = [...FOR_TESTS, jest, '--silent', '--maxWorkers', '1']

const TEST = /\.test\.tsx?$/
/** The folders in `bench` hold what the benchmarks share, with unit tests of its own. */
const BENCHMARK = /^bench[\\/][^\\/]+\.ts$/

/** The tests of a folder, or a single one. The largest come first: they usually take longest. */
const testsIn = (path, kind = TEST) => {
  const isFolder = statSync(path).isDirectory()
  const files = isFolder ? readdirSync(path, { recursive: true }) : ['']
  return files
    .map((file) => join(path, file))
    .filter((file) => kind.test(file))
    .sort((one, other) => statSync(other).size - statSync(one).size)
}

/** Deals the files out back and forth, so that the groups take about equally long. */
const inGroups = (files, most) => {
  const parts = Math.min(files.length, most)
  const groups = Array.from({ length: parts }, () => [])
  files.forEach((file, index) => {
    const place = index % (2 * parts)
    groups[Math.min(place, 2 * parts - 1 - place)].push(file)
  })
  return groups
}

/** Each command runs several files, since sharing a browser and a process saves much time. */
const browserTests = (files, most) =>
  inGroups(files, most).map((group) => [...BROWSER, 'e2e/support/runFiles.ts', ...group])

/** The tests whose path matches `paths`, in several commands. */
const unitTests = (paths, parts) =>
  Array.from({ length: parts }, (_, index) => [...JEST, '--shard', `${index + 1}/${parts}`, paths])

export const CHECKS = [
  {
    name: 'lint',
    commands: [[biome, 'check', '--error-on-warnings', '.'], ['scripts/checks/fileNames.mjs']],
  },
  {
    name: 'types',
    commands: [
      [tsc, '--noEmit'],
      [tsc, '--noEmit', '-p', 'src'],
    ],
  },
  {
    name: 'layers',
    commands: [[depcruise, 'index.ts', 'src', 'server', 'journeys', 'gallery']],
  },
  { name: 'unused', commands: [[knip, '--include', 'files,exports,types']] },
  { name: 'browser', commands: [['scripts/checks/installBrowser.mjs']] },
  { name: 'web', commands: [['scripts/buildWeb.mjs']] },
  {
    name: 'gallery',
    // Reuses the scripts that `web` has compiled, which is five times faster.
    needs: ['web'],
    commands: [[expo, 'export', '--platform', 'web', '--output-dir', 'dist/gallery']],
    env: { ...OFFLINE, ROOT: 'gallery/Gallery' },
  },
  {
    name: 'journeys',
    commands: [
      // A whole season takes minutes, so these start first.
      ...unitTests('/journeys/whole[^/]*$', 2),
      ...unitTests('/journeys/(?!whole)[^/]*$', 3),
    ],
  },
  { name: 'android', commands: [['scripts/checks/androidScript.mjs']] },
  { name: 'gradle', commands: [['scripts/checks/gradleProject.mjs']] },
  { name: 'e2e', needs: ['web', 'browser'], commands: browserTests(testsIn('e2e'), 14) },
  { name: 'kit', needs: ['gallery', 'browser'], commands: browserTests(testsIn('gallery'), 4) },
  {
    name: 'bench',
    needs: ['web', 'gallery', 'browser', 'android'],
    // `--quick` means fewer rounds and no time limits. To measure, run a benchmark by itself.
    commands: testsIn('bench', BENCHMARK).map((file) => [...BROWSER, file, '--quick']),
  },
  { name: 'unit', commands: unitTests('^(?!.*/journeys/[^/]*$)', 8) },
]

/** Folder → the check that has the needs of its tests, and how to run some of them. */
const RUNNERS = {
  bench: {
    check: 'bench',
    kind: BENCHMARK,
    run: (files) => files.map((file) => [...BROWSER, file]),
  },
  e2e: { check: 'e2e', run: (files) => browserTests(files, 14) },
  gallery: { check: 'kit', run: (files) => browserTests(files, 4) },
  // The phone's test can't run in parts.
  phone: { check: 'android' },
}
/** Jest runs the tests of all other folders. */
const JESTS = {
  check: 'unit',
  run: (files) => inGroups(files, 8).map((group) => [...JEST, '--runTestsByPath', ...group]),
}

/** A check that runs the tests at a path, unless there are none. */
export const checkOfPath = (path) => {
  const place = relative('', path)
  if (!existsSync(place)) return undefined
  const own = RUNNERS[place.split(sep)[0]]
  const { check, kind, run } = own && testsIn(place, own.kind).length ? own : JESTS
  const files = testsIn(place, kind)
  if (!files.length) return undefined
  const { commands, needs } = CHECKS.find(({ name }) => name === check)
  return { name: path, needs, commands: run?.(files) ?? commands, isShown: true }
}
