/*
 * Mounts pages with films next to a `HeroHost` and checks what happens to the open hero when it is
 * docked, replaced, closed or broken. The player is mocked by a text with its number and title, so
 * a changed number reveals a remount. `heroes` and `NowPlayingStore` keep their state in modules
 * that outlive a test, so the tests that open a film also end with it closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { DeviceEventEmitter, Modal, Text } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { NowPlayingStore } from '../nowPlaying/NowPlayingStore'
import { VerticalVideo } from '../VerticalVideo'
import { Video, type VideoProps } from '../Video'
import { HeroHost } from './HeroHost'
import { heroes } from './heroes'

/**
 * Goes on counting across tests. Those that expect a certain number set it to 0 first, except the
 * first test, which starts there.
 */
let players = 0

/** Numbers the players, which shows whether one was replaced by a new one. */
const mockPlayer = ({ playlist, playlistVideoIndex = 0 }: VideoProps) => {
  // The initializer runs once per mounted player, so the number survives new props, such as
  // another film.
  const [number] = useState(() => ++players)
  return <Text>{`Player ${number}: ${playlist[playlistVideoIndex]?.title}`}</Text>
}
// Jest lifts this call above the imports and accepts outside variables in its factory only if
// their names begin with `mock`. The inner arrow function reads `mockPlayer` only when a player is
// drawn, after it has been defined.
jest.mock('../player/AppPlayer', () => ({ AppPlayer: (props: VideoProps) => mockPlayer(props) }))

// The first import takes longer than a test waits.
beforeAll(() => import('../players'))

const FILMS = ['Kick', 'Catch', 'Run'].map((title) => ({ id: title, mcpID: title, title }))

/**
 * Index 1 makes 'Catch' the film that opens. The playlist is empty until Play is pressed and again
 * after a dismissal.
 */
const Page = () => {
  const [playlist, setPlaylist] = useState<typeof FILMS>([])
  return (
    <>
      <Text onPress={() => setPlaylist(FILMS)}>Play</Text>
      <Video onDismiss={() => setPlaylist([])} playlist={playlist} playlistVideoIndex={1} />
    </>
  )
}

/**
 * The host is a sibling of the page, so a hero can outlive the page that opened it.
 */
const App = ({ hasPage = true }) => (
  <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
    {hasPage ? <Page /> : null}
    <HeroHost />
  </SafeAreaInsetsContext>
)

const open = () => fireEvent.press(screen.getByText('Play'))
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('a docked film keeps playing after its page closes, and can be opened again', async () => {
  const { rerender } = render(<App />)
  open()
  await screen.findByText('Player 1: Catch')
  // Docking gives the hero the owner 'nobody', so a later `hide` for the page's own id leaves it
  // open.
  act(heroes.goBack)
  rerender(<App hasPage={false} />)
  expect(await heroes.isPresented()).toBe(true)
  press('Open Catch')
  // Undocking keeps the `opening` number, which is the key in `HeroHost`, so the player isn't
  // mounted anew.
  screen.getByText('Player 1: Catch')
  fireEvent.press(screen.getByText('Run'))
  screen.getByText('Player 1: Run')

  act(() => NowPlayingStore.updateVideoState({ loading: true }))
  act(heroes.goBack)
  screen.getByTestId('Loader')
  expect(screen.queryByRole('button', { name: 'Play' })).toBeNull()
  const obey = jest.fn()
  act(() =>
    NowPlayingStore.updateVideoState({
      loading: false,
      onDockedScreenListener: obey,
      playing: true,
    }),
  )
  press('Pause')
  expect(obey).toHaveBeenCalledWith('pause')
  press('Close')
  expect(screen.queryByText(/^Player/)).toBeNull()
})

test('opening a film replaces the docked player with a new one', async () => {
  players = 0
  render(<App />)
  open()
  await screen.findByText('Player 1: Catch')
  act(heroes.dock)
  // `heroes.show` ignores the owner dismissed last, so after docking the film can open again only
  // under a new owner id.
  open()
  await screen.findByText('Player 2: Catch')
  expect(screen.queryByText(/^Player 1/)).toBeNull()
  expect(heroes.getSize()).toBe('whole')
  act(heroes.escape)
  expect(await heroes.isPresented()).toBe(false)
})

test('a page can play its films in the docked player instead of a new one', async () => {
  players = 0
  const { rerender } = render(<App />)
  open()
  await screen.findByText('Player 1: Catch')
  act(heroes.dock)
  const playlist = [{ mcpID: 'Throw', title: 'Throw' }]
  // With `shouldUpdateOverlay` false, `show` reuses the docked hero's `opening` number. The key
  // stays the same, so player 1 gets the new playlist and returns to full size.
  rerender(
    <>
      <App />
      <Video playlist={playlist} shouldUpdateOverlay={false} />
    </>,
  )
  screen.getByText('Player 1: Throw')
  expect(heroes.getSize()).toBe('whole')
  act(heroes.escape)
})

test('a playlist entry without a video opens nothing', async () => {
  // Without an index the first entry counts. 'Lost' has only an id and a title, neither of which
  // is a source in `hasFilm`, so the playable films after it don't help.
  render(
    <>
      <App />
      <Video playlist={[{ id: '5', title: 'Lost' }, ...FILMS]} />
    </>,
  )
  expect(await heroes.isPresented()).toBe(false)
})

test('stories play in the app’s own window, where the back button closes them', async () => {
  const onDismiss = jest.fn()
  render(
    <>
      <App />
      <VerticalVideo index={2} onDismiss={onDismiss} playlist={FILMS} />
    </>,
  )
  // The number is left open, since it depends on the tests that ran before.
  await screen.findByText(/^Player .*Run$/)
  // Android would keep a modal on top of the video in picture-in-picture.
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull()
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'))
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(screen.queryByText(/^Player/)).toBeNull()
})

test('a film that shows an error closes instead of docking', async () => {
  render(<App />)
  open()
  await screen.findByText(/^Player .*Catch$/)
  // `HeroPlayer` passes the failure on through `setBroken`, and `dock` closes a broken hero.
  act(() => NowPlayingStore.updateVideoState({ failure: 'It is gone.' }))
  act(heroes.goBack)
  expect(await heroes.isPresented()).toBe(false)
  NowPlayingStore.updateVideoState({ failure: undefined })
})
