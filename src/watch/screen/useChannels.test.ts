/*
 * Tests how the hook picks the stream to play, using fake timers and four games placed around one
 * fixed time. `open` renders the hook and returns helpers that press cards or rerender with other
 * streams or scores, after which a test reads the id of the chosen stream. The now-playing store,
 * the dock and the television's video live outside the hook, so what one test leaves there can
 * reach the next.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { LiveStream } from '@/domain/liveVideo/types'
import type { QorState, WeekGame } from '@/domain/qor/types'
import { gameDetailsOf } from '@/testing/video/sampleSources'
import { MINUTE } from '@/util/durations'
import { televisionVideo } from '@/video/cast/televisionVideo'
import { heroes } from '@/video/hero/heroes'
import { NowPlayingStore } from '@/video/nowPlaying/NowPlayingStore'
import { useChannels } from './useChannels'

const NOW = Date.parse('2026-10-18T18:00:00Z')

// The clock stands at NOW until a test moves it with `setSystemTime`, so a game is started or
// still to come regardless of when the tests run.
beforeEach(() => jest.useFakeTimers({ now: NOW }))

const at = (minutes: number) => new Date(NOW + minutes * MINUTE).toISOString()

/** A game that starts in `begins` minutes, with a stream on each of these networks. */
const listed = (id: string, begins: number, networks: readonly string[]) => {
  const club = (side: string) => ({ abbreviation: side, id: `${id}-${side}`, nickName: side })
  const game: WeekGame = {
    awayTeam: club('away'),
    gameTime: at(begins),
    homeTeam: club('home'),
    id,
    networkChannels: [],
    week: {},
  }
  // Each stream lasts 200 minutes: game one, which began 60 minutes ago, is on until 140 minutes
  // from now. The ids combine game and network, as in two-VEDOVA2, so an assertion shows which of
  // a game's streams was chosen.
  const streams = networks.map(
    (hostNetwork): LiveStream => ({
      endTime: at(begins + 200),
      gameId: id,
      hostNetwork,
      mcpObjectId: `${id}-${hostNetwork}`,
      mcpPlaybackId: `play-${id}-${hostNetwork}`,
      startTime: at(begins),
    }),
  )
  return { game, streams }
}

/**
 * Three games have started and one begins in an hour. Only game two has more than one stream, so a
 * press on it opens the list of streams instead of playing at once.
 */
const games = [
  listed('one', -60, ['Beacon']),
  listed('two', -30, ['Parade', 'VEDOVA2']),
  listed('three', -20, ['Studio']),
  listed('late', 60, ['Beacon']),
]

const qorState: QorState = { currentWeekGames: games.map(({ game }) => game), status: '' }

const liveStreams = games.flatMap(({ streams }) => streams)

const open = (asked = '', known = liveStreams) => {
  const initialProps = {
    asked,
    configState: { status: '' },
    hasProvider: false,
    isReady: true,
    liveVideoState: { liveStreams: known },
    onAsked: () => undefined,
    qorState,
  }
  const { result, rerender } = renderHook(useChannels, { initialProps })
  // Starts again from the initial props, so scores brought earlier are dropped. In the same way,
  // `bringScores` returns to the streams that `open` was given.
  const bringStreams = (streams = liveStreams) =>
    rerender({ ...initialProps, liveVideoState: { liveStreams: streams } })
  const press = (gameId: string, streamId?: string) => {
    // Reads the latest render at each press, because the hook's actions close over the cards and
    // choice of their own render. If no card has this id, nothing is pressed.
    const card = result.current.cards.find(({ id }) => id === `game-${gameId}`)
    if (card) act(() => result.current.watch(card, streamId))
  }
  const watched = () => result.current.chosen.stream?.mcpObjectId
  const bringScores = (phases: Readonly<Record<string, string>>) =>
    rerender({ ...initialProps, qorState: { ...qorState, gameDetails: gameDetailsOf(phases) } })
  return { bringScores, bringStreams, channels: () => result.current, press, watched }
}

test('the requested game plays; without a request, the first live one', () => {
  expect(open().watched()).toBe('one-Beacon')
  expect(open('two').watched()).toBe('two-Parade')
})

test('the game that plays on a television or in the dock plays on, unless another is requested', () => {
  const playing = { currentVideoIndex: 0, playlist: [{ mcpObjectId: 'two-VEDOVA2', title: 'Two' }] }
  const device = { id: 'tv', name: 'Living room TV', session: 'film' }
  // The playlist names the second stream of game two, so a choice that merely took the game's
  // first stream would give two-Parade and fail.
  televisionVideo.keep({ ...playing, device })
  expect(open().watched()).toBe('two-VEDOVA2')
  expect(open('three').watched()).toBe('three-Studio')
  // Leaves the dock as the only source of a playing video for the steps below.
  televisionVideo.forget()

  const docked = { children: null, label: '', onDismiss: jest.fn(), onFailed: jest.fn() }
  heroes.show({ ...docked, owner: 'home' })
  NowPlayingStore.updateVideoState({ videoData: playing })
  // Choosing a card also closes the dock. The next hook therefore finds nothing playing and falls
  // back to the first live game.
  expect(open().watched()).toBe('two-VEDOVA2')
  expect(open().watched()).toBe('one-Beacon')
})

test('the requested game plays as soon as the streams have loaded', () => {
  // `isReady` is true from the start, so it is the empty catalogue that delays the choice.
  const { bringStreams, watched } = open('two', [])
  expect(watched()).toBeUndefined()
  bringStreams()
  expect(watched()).toBe('two-Parade')
})

test('future games can’t be chosen; a game with several streams asks which one to play', () => {
  const { channels, press, watched } = open()
  press('late')
  expect([channels().openCard, watched()]).toEqual([undefined, 'one-Beacon'])
  // Without a stream id this only opens the list, and game one stays chosen. The press that names
  // a stream changes the choice and closes the list.
  press('two')
  expect([channels().openCard?.id, watched()]).toEqual(['game-two', 'one-Beacon'])
  press('two', 'two-VEDOVA2')
  expect([channels().openCard, watched()]).toEqual([undefined, 'two-VEDOVA2'])
})

test('after a game’s broadcast, the next game plays, unless that had already ended', () => {
  const { bringScores, channels, watched } = open()
  // The end of the broadcast moves the choice on without any score. The scores below then do the
  // same for game two.
  act(() => channels().onProgramBoundary('ENDGAME'))
  expect(watched()).toBe('two-Parade')
  bringScores({ one: 'FINAL', two: 'FINAL' })
  expect(watched()).toBe('three-Studio')
  jest.setSystemTime(NOW + 10 * MINUTE)
  // All three started games are now final and the late one is still 50 minutes away, so the choice
  // stays on game three.
  bringScores({ one: 'FINAL', three: 'FINAL', two: 'FINAL' })
  expect(watched()).toBe('three-Studio')
})

test('a failed stream is replaced only when its game is over', () => {
  const { bringScores, channels, watched } = open()
  // An error only marks the card as failed. The choice moves on when the score also shows that the
  // game is over.
  act(() => channels().onError())
  expect(watched()).toBe('one-Beacon')
  bringScores({ one: 'FINAL' })
  expect(watched()).toBe('two-Parade')
})

test('a stream that has recovered from an error plays on after its game has ended', () => {
  const { bringScores, channels, watched } = open()
  act(() => channels().onError())
  // Clears the mark left by the error; with it still set, the final score would move the choice on
  // to game two.
  act(() => channels().onVideoStart())
  bringScores({ one: 'FINAL' })
  expect(watched()).toBe('one-Beacon')
})

test('after a show, the next show or game of its network plays', () => {
  const show = (title: string, begins: number): LiveStream => ({
    contentType: 'SPECIALEVENT',
    endTime: at(begins + 30),
    hostNetwork: 'Parade',
    mcpObjectId: title,
    mcpPlaybackId: 'parade',
    startTime: at(begins),
  })
  const { bringStreams, watched } = open('parade', [show('first', -20)])
  expect(watched()).toBe('first')
  // The first show ended at minute 10, when the second began, so at minute 11 only the second is
  // on. The first is also absent from the new list, which makes the hook choose a successor.
  jest.setSystemTime(NOW + 11 * MINUTE)
  bringStreams([...liveStreams, show('second', 10)])
  expect(watched()).toBe('second')
  // Now the second show is gone too, and game two's stream is the one left on Parade.
  bringStreams()
  expect(watched()).toBe('two-Parade')
})

test('a press on the chosen card restarts a stopped stream, but not a playing one', () => {
  const { channels, press } = open()
  // The hook reads `playing` from the store at the moment of the press. Game one has a single
  // stream, so both presses mean the stream already chosen, and `run` rises only when that stream
  // is stopped.
  NowPlayingStore.updateVideoState({ playing: true })
  press('one')
  expect(channels().run).toBe(0)
  NowPlayingStore.updateVideoState({ playing: false })
  press('one')
  expect(channels().run).toBe(1)
})
