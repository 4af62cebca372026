/*
 * Tests the headshot's stories with the real root reducer and a fake story player. The helpers
 * render an avatar or another element into a new store, where two stories are tagged with Ann and
 * none with Bob. The fake player draws nothing but keeps its props, so a test can check the
 * playlist and call the callbacks as a real player would. A profiler around the avatar shows
 * whether it was drawn again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Profiler, type ReactElement } from 'react'
import { Provider } from 'react-redux'
import { applyMiddleware, createStore } from 'redux'
import { thunk } from 'redux-thunk'
import { setWatchedStoryVideo } from '@/api/vuzazad/actions/playerStories'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { reduceStoryVideosResponse } from '@/domain/playerVideos/videos'
import { rootReducer } from '@/store/rootReducer'
import { PlayerAvatar } from './PlayerAvatar'
import { PlayerInfo } from './PlayerInfo'
import { StoryPlayerContext, type StoryPlayerProps } from './StoryPlayerContext'

/**
 * Dated at the moment of the call, so the stories are new on whatever day the tests run.
 */
const story = (id: string, seriesTitle: string) => ({
  mcpPlaybackId: id,
  publishDate: new Date().toISOString(),
  seriesTitle,
  tags: [{ personId: 'ann' }],
})

const start = rootReducer(undefined, { type: 'start' })

/**
 * Spreads the reducer's own first state and replaces only what stories need. The thunk middleware
 * lets the dispatch of `findStories` return the playlist that a press keeps.
 */
const openStore = () =>
  createStore(
    rootReducer,
    {
      ...start,
      configState: {
        ...start.configState,
        bootstrap: { 'player.stories.shows.inline': 'Film Room' },
      },
      playerState: {
        ...start.playerState,
        globalEntityIds: { ann: '1', bob: '2' },
        players: { 1: { name: 'Ann', qorGlobalEntityId: 'ann' }, 2: { name: 'Bob' } },
      },
      playerVideosState: {
        ...start.playerVideosState,
        ...reduceStoryVideosResponse([story('a', 'Other'), story('b', 'Film Room')], Date.now()),
      },
    },
    applyMiddleware(thunk),
  )

/**
 * The last props of the fake player. Nothing resets them between tests, so read them only after a
 * press in the same test.
 */
let played: StoryPlayerProps | undefined
const VerticalVideo = (props: StoryPlayerProps) => {
  played = props
  return null
}
const closeModule = jest.fn(async () => undefined)
/**
 * Another video always counts as open here, so a press has to go through `closeModule`.
 */
const storyPlayer = { VerticalVideo, closeModule, isPresented: async () => true }

const drawn = jest.fn()

type Props = Partial<Parameters<typeof PlayerAvatar>[0]>

/**
 * Only an explicit null leaves the player out, because undefined takes the default. `open` relies
 * on this when it passes on its optional `player`.
 */
const show = (element: ReactElement, player: typeof storyPlayer | null = storyPlayer) => {
  const store = openStore()
  render(
    <Provider store={store}>
      <StoryPlayerContext value={player}>{element}</StoryPlayerContext>
    </Provider>,
  )
  return store
}

const open = (props: Props = {}, player?: typeof storyPlayer | null) =>
  show(
    <Profiler id="headshot" onRender={drawn}>
      <PlayerAvatar playerId="ann" {...props} />
    </Profiler>,
    player,
  )

// Returns the result of `toggleKey`, so that Jest waits for the switch before the test renders.
beforeEach(() => FeatureService.shared.toggleKey(FEATURE_PLAYER_STORIES, true))

const button = () => screen.queryByRole('button')

test('a tap on a headshot closes any other video and plays all the player’s stories', async () => {
  const store = open()
  // The press handler awaits two promises before it sets the playlist, so the test needs an async
  // `act` to see the player.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Stories of Ann' })))
  expect(closeModule).toHaveBeenCalledTimes(1)
  expect(played).toMatchObject({ index: 0, playlist: [{ id: 'a' }, { id: 'b' }] })

  act(() => played?.onVideoStart({ index: 1 }))
  expect(Object.keys(store.getState().playerVideosState.watchedStoryVideos ?? {})).toEqual(['b'])
  // Index 2 is one past the end of two stories: nothing is marked, and the player stays until
  // `onDismiss`.
  act(() => played?.onVideoStart({ index: 2 }))
  expect(screen.UNSAFE_queryByType(VerticalVideo)).not.toBeNull()
  act(() => played?.onDismiss())
  expect(screen.UNSAFE_queryByType(VerticalVideo)).toBeNull()
})

test.each([
  ['plays the stories', false, 0],
  ['calls `onPress` if stories are hidden', true, 1],
])('a tap on the headshot in `PlayerInfo` %s', async (_name, hidePlayerStories, openings) => {
  const openPlayer = jest.fn()
  const ann = { lastName: 'Lee', position: 'DEF', qorGlobalEntityId: 'ann' }
  show(<PlayerInfo {...ann} hidePlayerStories={hidePlayerStories} onPress={openPlayer} />)
  // The event goes to the nearest handler above the avatar: the headshot's own button if there are
  // stories, otherwise the row with `onPress`.
  await act(async () => fireEvent.press(screen.getByTestId('avatar')))
  expect(openPlayer).toHaveBeenCalledTimes(openings)
  // Just one of the two things happens: 0 openings expect one player, 1 opening expects none.
  expect(screen.UNSAFE_queryAllByType(VerticalVideo)).toHaveLength(1 - openings)
})

test('stories keep playing when the headshot’s ring disappears', async () => {
  const store = open()
  await act(async () => fireEvent.press(screen.getByRole('button')))
  // The empty response takes away Ann's stories and with them the button, but the playlist from
  // the press lives on in the component's state.
  act(() => void store.dispatch({ type: 'PLAYER_GET_VUZAZAD_STORY_VIDEOS_SUCCESS', payload: [] }))
  expect(button()).toBeNull()
  expect(screen.UNSAFE_queryByType(VerticalVideo)).not.toBeNull()
})

test.each([
  ['a player without stories', { playerId: 'bob' }, storyPlayer],
  ['an avatar without a player', { playerId: undefined }, storyPlayer],
  ['a screen that hides them', { hidePlayerStories: true }, storyPlayer],
  ['an app that can’t play them', {}, null],
])('no stories for %s', (_name, props, player) => {
  open(props, player)
  expect(button()).toBeNull()
})

test('no stories while the feature is off', async () => {
  // Undoes the switch from `beforeEach`, and has to finish before the avatar renders.
  await FeatureService.shared.toggleKey(FEATURE_PLAYER_STORIES, false)
  open()
  expect(button()).toBeNull()
})

test('a headshot is only drawn again when its content changes', () => {
  const store = open()
  // Forgets the first drawing, so that only the dispatches below count.
  drawn.mockClear()
  act(() => void store.dispatch(setWatchedStoryVideo('of somebody else')))
  expect(drawn).not.toHaveBeenCalled()
  // This story is one of Ann's, so watching it changes her ring. The id above belongs to none of
  // hers and leaves the avatar's selected values equal.
  act(() => void store.dispatch(setWatchedStoryVideo('b')))
  expect(drawn).toHaveBeenCalled()
})
