/*
 * Drives the settings screen against a fake server that remembers changes, or refuses them all.
 * `open` renders the screen with a given mode, `sent` reads what was sent to the server, and
 * `chosen` and `order` read what the user sees. The tests cover the choice of a mode, the
 * confirmation before Auto-Optimize, the order of the backups, and the return to the old state
 * after a refusal.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getTeamSettingsV3 } from '@/api/vuzazad/actions/team'
import { AlertModalProvider } from '@/components/alertModal/AlertModalProvider'
import { Analytics } from '@/config/analytics/Analytics'
import { httpRequest } from '@/platform/network/http'
import { hideAlert } from '@/store/flowSlice'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { speakEnglish } from '@/testing/speakEnglish'
import { press, settle } from '@/testing/steps'
import { LynrixSettingsScreen } from './LynrixSettingsScreen'

const trackAction = jest.spyOn(Analytics.shared, 'trackAction').mockReturnValue()

// The tests find buttons and texts by their English wording.
beforeAll(speakEnglish)
beforeEach(() => {
  // One test expects no tracking at all, so calls from earlier tests have to be forgotten. The
  // mocked return value stays.
  trackAction.mockClear()
})

const SETTINGS = 'leagues/7/teams/1/settings'
const BACKUPS = 'leagues/7/teams/1/autoswapplayers'

/**
 * The `data` of each change, oldest first. Requests that only read are left out.
 */
const sent = () =>
  jest
    .mocked(httpRequest)
    .mock.calls.flatMap(([, request]) =>
      request?.method === 'PATCH' || request?.method === 'PUT'
        ? [JSON.parse(String(request.body)).data]
        : [],
    )

/** The server saves every change, or none if `isRefusing`. */
const open = async (lynrix: string | null, isRefusing = false) => {
  const store = await openTeamWeek()
  // What the server holds, by endpoint. The app doesn't know `stranger`, so four backups give
  // three rows.
  const held: Record<string, unknown> = {
    [SETTINGS]: { attributes: { lynrix } },
    [BACKUPS]: ['person-14', 'stranger', 'person-15', 'person-16'].map((id) => ({ id })),
  }
  // The inner function runs for each request, so it sees the latest call and the current content
  // of `held`.
  const answerOf = (endpoint: string) => () => {
    const change = sent().at(-1)
    const isChange = jest.mocked(httpRequest).mock.lastCall?.[1]?.method !== 'GET'
    // Returns before `held` is touched, so a later read still gives the old value.
    if (isChange && isRefusing) return 400
    // The change replaces the whole entry, and is then both the answer and what later reads get.
    if (isChange && change) held[endpoint] = change
    return { data: held[endpoint] }
  }
  answerWith(sampleWeek(), { [SETTINGS]: answerOf(SETTINGS), [BACKUPS]: answerOf(BACKUPS) })
  // The screen loads only the backups itself, so the mode has to be in the store before it is
  // rendered.
  await store.dispatch(getTeamSettingsV3({ leagueId: '7', teamId: '1' }))
  render(
    <Provider store={store}>
      <LynrixSettingsScreen />
      <AlertModalProvider />
    </Provider>,
  )
  await settle()
  return store
}

const chosen = () =>
  screen.getAllByRole('button', { selected: true }).map(({ props }) => props.accessibilityLabel)
/**
 * Finds the rows by their names, which all start with "A. " in the sample data.
 */
const order = () => screen.getAllByText(/^A\. /).map(({ props }) => props.children)

// Manual is saved as `null` but tracked as "Off". The last case shows that pressing the mode that
// is already chosen saves it again.
test.each([
  [null, 'Auto-Optimize Lineup', 'auto_optimize_lineup', 'Auto-Optimize Lineup'],
  [null, 'Auto-Swap Inactives', 'auto_swap_inactives', 'Auto-Swap Inactives'],
  ['auto_swap_inactives', 'Manual', null, 'Off'],
  ['auto_optimize_lineup', 'Auto-Optimize Lineup', 'auto_optimize_lineup', 'Auto-Optimize Lineup'],
])('if the mode is %p, pressing "%s" saves that choice', async (before, name, lynrix, linkName) => {
  await open(before)
  await press(name)
  expect(sent()).toEqual([{ attributes: { lynrix }, type: 'league-team-settings' }])
  expect(trackAction.mock.calls).toEqual([[expect.objectContaining({ linkName })]])
  expect(chosen()).toEqual([name])
})

test('a switch from Auto-Swap to Auto-Optimize needs a confirmation', async () => {
  await open('auto_swap_inactives')
  await press('Auto-Optimize Lineup')
  await press('CANCEL')
  // Cancelling sends nothing and leaves the backups in place.
  expect(sent()).toEqual([])
  expect(chosen()).toEqual(['Auto-Swap Inactives'])
  expect(order()).toHaveLength(3)

  await press('Auto-Optimize Lineup')
  await press('YES, TURN ON AUTO-OPTIMIZE')
  expect(chosen()).toEqual(['Auto-Optimize Lineup'])
  expect(screen.queryByText('BACKUPS')).toBeNull()
  expect(trackAction).not.toHaveBeenCalled()
})

/**
 * Moves a row with the accessibility actions of its handle, which needs no simulated drag. `place`
 * counts the rows as they are shown at that moment.
 */
const move = (place: number, actionName: string) =>
  fireEvent(
    screen.getAllByLabelText('Start reorder')[place] ?? screen.root,
    'accessibilityAction',
    {
      nativeEvent: { actionName },
    },
  )

test('a new order of backups is saved, and keeps players whom the app doesn’t know', async () => {
  await open('auto_swap_inactives')
  expect(order()).toEqual(['A. Rowe', 'A. Lane', 'A. Holt'])
  // Rowe, Lane, Holt becomes Lane, Rowe, Holt, and then Lane, Holt, Rowe.
  move(0, 'down')
  move(2, 'up')
  // The new order shows before the server has answered, and has to be the same afterwards.
  expect(order()).toEqual(['A. Lane', 'A. Holt', 'A. Rowe'])
  await settle()
  expect(order()).toEqual(['A. Lane', 'A. Holt', 'A. Rowe'])
  // `stranger` keeps the second place, and the known players fill the others in their new order.
  expect(sent().at(-1)).toEqual(
    ['person-15', 'stranger', 'person-16', 'person-14'].map((id) => ({ id, type: 'players' })),
  )
})

test('a change that the server refuses is undone, and the user is told', async () => {
  const store = await open('auto_swap_inactives', true)
  /** The notices, which are then hidden. */
  const told = () => {
    const { alerts } = store.getState().flowState
    // Hiding the notices lets the next call report only new ones. `alerts` was read before, so it
    // still holds the messages.
    for (const { id } of alerts) act(() => void store.dispatch(hideAlert(id)))
    return alerts.map(({ message }) => message)
  }
  const refusal = 'Your choice couldn’t be saved. Please try again.'
  move(0, 'down')
  await settle()
  // The move was shown at first, and is taken back once the server has refused it.
  expect(order()).toEqual(['A. Rowe', 'A. Lane', 'A. Holt'])
  expect(told()).toEqual([refusal])
  await press('Manual')
  expect(chosen()).toEqual(['Auto-Swap Inactives'])
  expect(told()).toEqual([refusal])
})
