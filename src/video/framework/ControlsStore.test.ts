/** Restarts the app with this state in storage. `found` is what the first player reads. */
const start = async (controlsState: object) => {
  // `ControlsStore` keeps its settings in module variables, which would survive from one test to
  // the next. The imports have to follow the reset, so that the store and this test share one new
  // copy of the storage.
  jest.resetModules()
  const { textStorage } = await import('@/platform/storage/storage')
  const { ControlsStore } = await import('./ControlsStore')
  const { EventEmitter } = await import('./EventEmitter')
  // Has to be written before the first `getControlsState`, as storage is read only once.
  await textStorage.setItem('controlsState', JSON.stringify({ controlsState }))
  const store = new ControlsStore(new EventEmitter())
  return { found: await store.getControlsState(), store }
}

const STYLES = { fontColor: '255,0,0', fontSize: '150%' }

test.each([
  [
    'all settings but the speed',
    { ccVisible: true, closedCaptionStyles: STYLES, muted: true, playbackRate: 2, volume: 0.5 },
    { ccVisible: true, closedCaptionStyles: STYLES, muted: true, playbackRate: 1, volume: 0.5 },
  ],
  ['no invalid caption styles', { closedCaptionStyles: 'red' }, { playbackRate: 1 }],
  ['no invalid volume', { volume: 'loud' }, { playbackRate: 1 }],
])('after a restart a player finds %s', async (_name, kept, found) => {
  // `toEqual` treats a key that is `undefined` like a missing one, so rejected caption styles
  // needn't be listed.
  expect((await start(kept)).found).toEqual(found)
})

test('as many steps down as up restore the volume', async () => {
  const { store } = await start({ volume: 0.5 })
  const volumes: (number | undefined)[] = []
  for (const step of [0.1, 0.1, 0.1, 0.1, -0.1, -0.1, -0.1, -0.1]) {
    // Each step starts from the volume the store has kept, so any loss by rounding would add up
    // over the eight steps.
    const { volume = 0 } = await store.getControlsState()
    await store.setVolume(volume + step)
    volumes.push((await store.getControlsState()).volume)
  }
  expect(volumes).toEqual([0.6, 0.7, 0.8, 0.9, 0.8, 0.7, 0.6, 0.5])
})
