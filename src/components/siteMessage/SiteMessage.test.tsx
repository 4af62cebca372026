/*
 * Follows one dismissal through a purge of the preferences and a restart, to show that it outlives
 * the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { gameActions } from '@/store/actionTypes/game'
import { userPreferenceActions } from '@/store/actionTypes/userPreference'
import { createVuzazadStore } from '@/store/getStore'
import { settle } from '@/testing/steps'
import { SiteMessage } from './SiteMessage'

const GAME = { season: '2025', siteMessages: { androidHome: 'We rest tonight' }, state: {} }

/** Draws the message with a new store, as when the app starts. */
const start = async () => {
  // Each start gets a store that knows of no dismissal, so the second one can only learn of it
  // from outside the store.
  const store = createVuzazadStore()
  // `currentGameId` must match the key under `games`, or the message would not belong to the
  // current game.
  const payload = { systemConfig: { currentGameId: '102025' }, games: { 102025: GAME } }
  store.dispatch({ type: gameActions.GET_STATE_SUCCESS, payload })
  const { unmount } = render(
    <Provider store={store}>
      <SiteMessage />
    </Provider>,
  )
  await settle()
  return { store, unmount }
}

const isShown = () => screen.queryByText('We rest tonight') !== null

test('a dismissed message stays away, even after a sign-out and a restart', async () => {
  const { store, unmount } = await start()
  expect(isShown()).toBe(true)
  fireEvent.press(screen.getByRole('button'))
  await settle()
  expect(isShown()).toBe(false)

  // The purge clears the store's list, so the message would return here if the dismissals weren't
  // read from the device again.
  act(() => void store.dispatch({ type: userPreferenceActions.PURGE_ALL }))
  await settle()
  expect(isShown()).toBe(false)
  unmount()
  await start()
  expect(isShown()).toBe(false)
})
