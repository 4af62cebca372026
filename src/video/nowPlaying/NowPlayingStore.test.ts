/*
 * Checks that the manager keeps stores apart by id and forgets one once it is unregistered.
 */
import {
  compatNowPlayingInstanceId,
  NowPlayingStore,
  NowPlayingStoreManager,
} from './NowPlayingStore'

test('each id has its own store until it is unregistered', () => {
  const { shared } = NowPlayingStoreManager
  const [one, two] = [shared.getOrRegister('one'), shared.getOrRegister('two')]
  const hear = jest.fn()
  two.subscribe(hear)
  one.updateVideoState({ playing: true })
  expect(hear).not.toHaveBeenCalled()
  expect(shared.getOrRegister('one').getVideoState().playing).toBe(true)
  shared.unregister('one')
  // `getOrRegister` makes a new store here, so the earlier `playing: true` is gone.
  expect(shared.getOrRegister('one').getVideoState()).toEqual({})
  expect(shared.getOrRegister(compatNowPlayingInstanceId)).toBe(NowPlayingStore)
})
