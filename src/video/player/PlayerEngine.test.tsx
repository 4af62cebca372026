/*
 * Renders `PlayerEngine` for a casting player and asks the function that the mocked cast player
 * received for an ad. The video comes from the shell's state, which is why the playlist can stay
 * empty.
 */
import { render } from '@testing-library/react-native'
import { createEngineProps } from '@/testing/video/fakeEngineProps'
import { VizbeeProxyPlayer } from '../cast/VizbeeProxyPlayer'
import { EventEmitter } from '../framework/EventEmitter'
import { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { PlayerEngine } from './PlayerEngine'
import { PlayerShell } from './PlayerShell'

jest.mock('../cast/VizbeeProxyPlayer', () => ({ VizbeeProxyPlayer: jest.fn(() => null) }))

test.each([
  ['a film on a television can have an ad', 'VOD', true],
  ['a live program on a television has none', 'LIVE', false],
])('%s', (_name, broadcastAiringType, canHaveAd) => {
  const nowPlayingStore = new NowPlayingStoreInstance()
  nowPlayingStore.updateVideoState({ casting: true })
  const shell = new PlayerShell({
    adConfig: { preroll: {} },
    analytics: {},
    currentVideoIndex: 0,
    nowPlayingStore,
    playerInstanceId: 'one',
    playlist: [],
  })
  // Must come before `render`, because the component reads the shell's state while rendering and
  // doesn't subscribe to it.
  shell.change({ currentVideo: { broadcastAiringType } })
  render(<PlayerEngine {...createEngineProps(new EventEmitter())} isDocked={false} shell={shell} />)
  // The mock draws nothing and never asks for an ad, so the test does.
  const preroll = jest.mocked(VizbeeProxyPlayer).mock.lastCall?.[0].getPrerollAd()
  expect(Boolean(preroll?.config.adTagUrl)).toBe(canHaveAd)
})
