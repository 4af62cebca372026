// The folders of src/ by floor, lowest first. Files import only from their own floor and lower
// ones. Types may come from anywhere, since they don't exist at run time.
const FLOORS = [
  ['util', 'platform'],
  ['config', 'i18n', 'tracking', 'navigation', 'loading'],
  ['store', 'domain'],
  ['api', 'auth'],
  ['components'],
  ['video', 'watch', 'screens'],
  ['app'],
]

// Allowed imports from higher floors.
const EXCEPTIONS = [
  {
    folders: FLOORS.flat(),
    to: '^src/store/actionTypes/',
    because: 'action types are plain names: slices and thunks share them',
  },
  {
    folders: ['config'],
    to: '^src/api/cms/',
    because: 'the CMS lists the notifications that the app offers; its client loads when needed',
  },
]

/**
 * Makes one rule for each folder that has a floor above it. `store`, on the third floor, may not
 * import from api, auth, components, video, watch, screens or app, while its neighbour `domain`
 * stays open to it. A folder of src/ that FLOORS doesn't list gets no rule and appears in no
 * floor's pattern, so a new folder is checked only once it is added there.
 */
const floorRules = FLOORS.flatMap((folders, floor) => {
  const above = FLOORS.slice(floor + 1).flat()
  // The top floor has nothing above it, so `app` gets no rule: flatMap drops the empty array.
  if (!above.length) return []
  // The target pattern joins the higher folders, so `video` gets `^src/(app)/`. Exceptions are
  // chosen by folder: `config` is excused for action types and the CMS client, the others for
  // action types alone.
  return folders.map((folder) => ({
    name: `${folder}-stays-low`,
    comment: 'A folder never imports from a higher floor.',
    severity: 'error',
    from: { path: `^src/${folder}/`, pathNot: '\\.test\\.tsx?$' },
    to: {
      path: `^src/(${above.join('|')})/`,
      pathNot: EXCEPTIONS.filter(({ folders }) => folders.includes(folder)).map(({ to }) => to),
      dependencyTypesNot: ['type-only'],
    },
  }))
})

// The options carry the rules. `tsPreCompilationDeps` keeps type imports in the graph, so rules
// that allow them must exclude them by dependency type. `doNotFollow` still records the import of
// a package, but not what the package imports, so patterns on node_modules can match. With `.ts`
// ahead of `.web.ts`, an import resolves to the file without `.web` where both exist. The rule
// with `reachable: false` reports files that index.ts can't reach, not imports.
module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      comment: 'Merge files that import each other, or move what they share to a third file.',
      severity: 'error',
      from: {},
      to: {
        circular: true,
        // Types don't exist at run time, and dynamic imports load later, so neither makes a cycle.
        viaOnly: { dependencyTypesNot: ['type-only', 'type-import', 'dynamic-import'] },
      },
    },
    {
      name: 'only-platform-touches-the-device',
      comment: 'Only src/platform uses the packages that depend on the device.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/(platform|testing)/|\\.test\\.tsx?$' },
      to: {
        path: 'node_modules/(expo-(?!linear-gradient)|@react-native-|react-native-(orientation-locker|volume-manager|webview))',
      },
    },
    {
      name: 'one-tab-view',
      comment: 'Use the TabView of src/components, which keeps the keyboard out of hidden tabs.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/components/tabs/' },
      to: { path: 'node_modules/react-native-tab-view', dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'app-never-imports-the-server',
      severity: 'error',
      from: { path: '^(src|index)' },
      to: { path: '^(server|e2e|journeys|phone|scripts|bench|gallery)/' },
    },
    {
      name: 'app-never-imports-for-other-apps',
      comment: 'Move what the app needs out of src/forOtherApps, to the folder of its subject.',
      severity: 'error',
      from: { path: '^(src|index)', pathNot: '^src/forOtherApps/' },
      to: { path: '^src/forOtherApps/' },
    },
    {
      name: 'app-uses-its-files',
      comment: 'What only the other apps use belongs in src/forOtherApps.',
      severity: 'error',
      from: { path: '^index\\.ts$' },
      to: {
        path: '^src/',
        // Some files of `platform` are only for the browser, which this check doesn't follow.
        pathNot: '^src/(forOtherApps|platform|testing)/|\\.(test|web)\\.tsx?$|\\.d\\.ts$',
        reachable: false,
      },
    },
    {
      name: 'only-tests-import-testing',
      severity: 'error',
      from: { path: '^(src|server|index)', pathNot: '/testing/|\\.test\\.tsx?$' },
      to: { path: '^(src|server)/testing/' },
    },
    {
      name: 'league-has-its-own-rules',
      comment: 'The local league and the app check each other, so each has its own rules.',
      severity: 'error',
      from: { path: '^server/', pathNot: '\\.test\\.ts$' },
      to: {
        path: '^src/(domain|store|screens|(api|forOtherApps)/(vuzazad|realLeague))/',
        dependencyTypesNot: ['type-only'],
      },
    },
    ...floorRules,
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json'] },
  },
}
