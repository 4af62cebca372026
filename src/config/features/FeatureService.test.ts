/*
 * Checks how a flag follows from an override in storage, a server value and a default, and how
 * version rules are read. Each start creates a new service but sets the storage and device values
 * that all instances share, so a second start with the same storage object stands for a restart of
 * the app. The server's values travel through the shared BootstrapService and must be there before
 * initialize reads them.
 */
import { BootstrapService } from '../services/BootstrapService'
import { FeatureService } from './FeatureService'

const features = [
  { key: 'watch', title: 'Watch', defaultEnabled: false },
  { key: 'live.engine', title: 'Engine', defaultEnabled: true },
  { key: 'only.beta', title: 'Only for testers', defaultEnabled: { Beta: true } },
  { key: 'only.store', title: 'Only for the public', defaultEnabled: { Store: 'true' } },
]

/**
 * Ignores the key, which is enough because the service keeps its overrides under a single one.
 * Both methods work on the returned object's text, so a second service with the same object sees
 * what the first has saved.
 */
const memoryStorage = (stored: string | null = null) => {
  const storage = {
    text: stored,
    getItem: async () => storage.text,
    setItem: async (_key: string, text: string) => {
      storage.text = text
    },
  }
  return storage
}

interface Start {
  readonly server?: Readonly<Record<string, unknown>>
  readonly storage?: Pick<ReturnType<typeof memoryStorage>, 'getItem' | 'setItem'>
  readonly version?: string
}

const startFeatures = async ({ server, storage, version }: Start) => {
  const service = new FeatureService()
  service.setup({
    features,
    storage: storage ?? memoryStorage(),
    deviceOperatingSystem: 'Android',
    deviceVersion: version ?? '5.0.0',
  })
  // Assigned on every start, even if undefined, so that no server values of an earlier test
  // remain.
  BootstrapService.shared.configValue = server
  await service.initialize()
  return service
}

const stored = (key: string, enabled: boolean) => JSON.stringify({ [key]: { enabled } })

// The two rows with a value for each kind of build expect a Store build: `{ Beta: true }` has no
// entry for it and counts as off, while the text 'true' under Store is read as on.
test.each([
  ['an unknown feature', 'nobody.knows', {}, null, false],
  ['the default', 'live.engine', {}, null, true],
  ['the default of another kind of build', 'only.beta', {}, null, false],
  ['the default of this kind of build', 'only.store', {}, null, true],
  ['the server’s value wins over the default', 'watch', { 'features.watch': 'true' }, null, true],
  ['a server value without a default', 'new', { 'features.new': true }, null, true],
  ['an unreadable server value', 'live.engine', { 'features.live.engine': 'no' }, null, true],
  [
    'an override wins over the server',
    'watch',
    { 'features.watch': 'false' },
    stored('watch', true),
    true,
  ],
  ['an override that switches off', 'live.engine', {}, stored('live.engine', false), false],
  ['overrides that aren’t JSON', 'live.engine', {}, '{', true],
])('whether a feature is on: %s', async (_name, key, server, overrides, isOn) => {
  const service = await startFeatures({ server, storage: memoryStorage(overrides) })
  expect(service.isKeyEnabled(key)).toBe(isOn)
})

const SINCE_5 = '{"true.android":">=5.0.0","false":"<5.0.0"}'

// In 4.9.9 the range >=5.0.0 fails and <5.0.0 holds, which gives false. Where both ranges hold,
// true wins; where neither does, the result is null.
test.each([
  ['4.9.9', SINCE_5, false],
  ['5.0.0', SINCE_5, true],
  ['5.0.0', '{"true":">=6.0.0"}', null],
  ['5.0.0', '{"true":">=5.0.0","false":">=4.0.0"}', true],
  ['5.0.0', '{"true.ios":">=5.0.0"}', null],
  ['5.0.0', '{"true":"no range"}', null],
  ['5.0.0', 'null', null],
])('whether a flag is on in version %s with the value %s', async (version, rule, isOn) => {
  await startFeatures({ version })
  expect(FeatureService.parseBootstrapValue(rule)).toBe(isOn)
})

test('a developer’s choice survives restarts until it is cleared', async () => {
  const storage = memoryStorage()
  const service = await startFeatures({ storage })
  await service.toggleKey('watch', true, { channel: 7 })
  const restarted = await startFeatures({ storage })
  expect(restarted.isKeyEnabled('watch')).toBe(true)
  expect(restarted.contentForKey('watch')).toEqual({ channel: 7 })

  await restarted.clearValues()
  expect((await startFeatures({ storage })).isKeyEnabled('watch')).toBe(false)
})

test('an override that could not be stored does not count', async () => {
  const setItem = () => Promise.reject(new Error('disk full'))
  // Only writing fails here. Reading still works, so the start succeeds and the error comes from
  // toggleKey.
  const service = await startFeatures({ storage: { ...memoryStorage(), setItem } })
  await expect(service.toggleKey('watch', true)).rejects.toThrow('disk full')
  expect(service.isKeyEnabled('watch')).toBe(false)
})
