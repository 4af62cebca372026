/*
 * Runs the session monitor and the smart prompt against a fake caster and a real store. The first
 * test reads the video state after each session change, the second counts offers over five videos.
 */
import { createFakeCaster } from '@/testing/video/fakeCaster'
import { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { VizbeeCastSessionMonitor } from './VizbeeCastSessionMonitor'
import { VizbeeSmartPrompt } from './VizbeeSmartPrompt'

/**
 * `setImmediate` fires after the waiting promise callbacks, so the device's name has arrived by
 * then.
 */
const settled = () => new Promise(setImmediate)

test('the player’s state names the connected receiver, until monitoring ends', async () => {
  const { caster, tellSession } = createFakeCaster()
  const store = new NowPlayingStoreInstance()
  const monitor = new VizbeeCastSessionMonitor(store, caster)
  monitor.start()
  await settled()
  tellSession('CONNECTED')
  await settled()
  expect(store.getVideoState()).toEqual({ casting: true, castingTo: 'Living room' })

  caster.getConnectedDevice.mockRejectedValueOnce(new Error('Gone'))
  tellSession('CONNECTED')
  tellSession('DISCONNECTED')
  await settled()
  expect(store.getVideoState()).toEqual({ casting: false, castingTo: '' })

  monitor.stop()
  tellSession('CONNECTED')
  await settled()
  expect(store.getVideoState().casting).toBe(false)
})

// Each list holds the total of offers after each video. With the usual frequency of 3, the first
// offer sets the count to 0, three videos raise it to 3, and the fifth is offered again.
test.each([
  ['at the first video, then at every fourth', 'NOT_CONNECTED', {}, [1, 1, 1, 1, 2]],
  [
    'at every second video, if the play service says so',
    'NOT_CONNECTED',
    { frequency: 1 },
    [1, 1, 2, 2, 3],
  ],
  ['never while a receiver is connected', 'CONNECTED', {}, [0, 0, 0, 0, 0]],
  ['never when switched off', 'NOT_CONNECTED', { enable: false }, [0, 0, 0, 0, 0]],
])('casting is offered %s', async (_name, state, settings, offers) => {
  const { caster } = createFakeCaster()
  caster.getSessionState.mockResolvedValue(state)
  const offer = jest.fn()
  const prompt = new VizbeeSmartPrompt(new NowPlayingStoreInstance(), offer, caster)
  const counts: number[] = []
  for (const _video of offers) {
    // Awaited one by one, because `show` changes the count after an asynchronous answer.
    await prompt.show(settings)
    counts.push(offer.mock.calls.length)
  }
  expect(counts).toEqual(offers)
})
