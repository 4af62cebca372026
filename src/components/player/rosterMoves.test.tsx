/*
 * Runs the add and drop buttons against a fake backend and a real store, and checks what follows
 * each answer: a dialog, an alert, the add flow or no request at all. `open` prepares the backend
 * and fills the store, `press` presses a button and waits, and `lastDialog` gives the dialog whose
 * buttons a test then presses itself. The spy and the dialog mock are shared, so they are reset
 * before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getTopFreeAgents } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { AddPlayerButton } from './AddPlayerButton'
import { DropPlayerButton } from './DropPlayerButton'

/**
 * Player 5 has a name and 6 has none. A test that needs an unknown player uses 404.
 */
const players = { 5: { playerId: '5', name: 'Abel Reed' }, 6: { playerId: '6' } }
const reply = sampleReply({ [currentGameId]: [sampleLeague('7')] }, { players })
const refusal = (...errors: readonly object[]) => ({ status: 400, body: { errors } })
/**
 * Stands for a lost connection: unlike a refusal, it brings no reasons from the server.
 */
const noReply = new Error(NETWORK_FAILURE)

/**
 * One refusal carries its code in `id`, the next in `messageStringId`; the buttons have to
 * recognise both.
 */
const full = { id: 'TEAM_OVER_MAX_ROSTER_SIZE', message: 'Your roster is full.' }
const positionFull = { messageStringId: 'TEAM_OVER_MAX_ROSTER_POSITION', message: 'Five kickers!' }
const late = { id: 'late', message: 'Too late.' }

const navigate = jest.spyOn(NavigationService, 'navigate')
const lastDialog = () => jest.mocked(showDialog).mock.lastCall?.[0]

beforeEach(() => {
  navigate.mockReset()
  jest.mocked(showDialog).mockReset()
})

/**
 * Loads the free agents before anything is rendered, because the buttons look the player up in the
 * store when pressed. `answers` adds replies for further endpoints or replaces the first one.
 */
const open = async (answers: Parameters<typeof backend>[0]) => {
  backend({ 'league/topfreeagents': reply, ...answers })
  const store = openStore()
  await store.dispatch(getTopFreeAgents({ leagueId: '7', week: 3 }))
  return store
}

/**
 * The async `act` lets the request's promises settle before the test goes on.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })))

const NO_REASON = 'Please check your connection and try again.'

// The last column tells when the add flow opens. Only the first reason decides: with "Too late."
// in front, the full roster is shown as text but doesn't open the flow.
test.each([
  ['opens the add flow at once if the team is full', refusal(full), undefined, 'at once'],
  [
    'shows an error and then opens the add flow if the position is full',
    refusal(positionFull),
    'Five kickers!',
    'after OK',
  ],
  ['shows all reasons', refusal(late, full), 'Too late.\nYour roster is full.', 'never'],
  ['shows a general error if there is no reason', refusal({ id: 'odd' }), NO_REASON, 'never'],
  ['shows a general error if the connection is lost', noReply, NO_REASON, 'never'],
])('a failed add %s', async (_name, answer, message, wayOn) => {
  const store = await open({ 'league/team/addplayer': answer })
  render(
    <Provider store={store}>
      <AddPlayerButton fromScreen="players" playerId="5" />
    </Provider>,
  )
  await press('Add Player')
  expect(lastDialog()?.message).toBe(message)
  // Checked before and after pressing OK, to tell "at once" from "after OK".
  expect(navigate).toHaveBeenCalledTimes(wayOn === 'at once' ? 1 : 0)
  lastDialog()?.buttons?.[0]?.onPress?.()
  expect(navigate).toHaveBeenCalledTimes(wayOn === 'never' ? 0 : 1)
  expect(screen.getByRole('button', { name: 'Add Player' })).toBeEnabled()
})

test('a player without a name can be added, and the button shows that it is loading', async () => {
  const store = await open({ 'league/team/addplayer': reply })
  render(
    <Provider store={store}>
      <AddPlayerButton playerId="6" text />
    </Provider>,
  )
  // Pressed without waiting, as the loading state would be over once the request has settled.
  fireEvent.press(screen.getByRole('button', { name: 'Add Player' }))
  expect(screen.getByRole('button', { name: 'Loading button' })).toBeDisabled()
  await act(async () => undefined)
  // Without a name, the alert falls back to the word "Player".
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Player Added' }])
})

test('the button opens the add flow for a player who isn’t in the store', async () => {
  const store = await open({})
  // `open` has already sent a request, so the test compares counts instead of expecting zero.
  const before = requests().length
  render(
    <Provider store={store}>
      <AddPlayerButton fromScreen="players" playerId="404" />
    </Provider>,
  )
  await press('Add Player')
  expect(navigate).toHaveBeenCalledWith('add-player-navigator', {
    screen: 'add-player',
    params: { fromScreen: 'players', playerId: '404' },
  })
  expect(requests()).toHaveLength(before)
})

test.each([
  ['that is refused', refusal(late, full), 'Too late.\nYour roster is full.'],
  ['without a reply', noReply, 'Drop Player Failed'],
])('a drop %s shows an error, and "Cancel" sends no request', async (_name, answer, title) => {
  const store = await open({ 'league/team/dropplayer': answer })
  render(
    <Provider store={store}>
      <DropPlayerButton leagueId="7" playerId="5" teamId="1" />
    </Provider>,
  )
  await press('Drop player')
  // Relies on the order of the buttons: "Cancel" first, "Yes" second.
  const [cancel, yes] = lastDialog()?.buttons ?? []
  const before = requests().length
  await act(async () => cancel?.onPress?.())
  expect(requests()).toHaveLength(before)
  await act(async () => yes?.onPress?.())
  // The server's reasons become the title; without any, it is the general text.
  expect(lastDialog()?.title).toBe(title)
  expect(screen.getByRole('button', { name: 'Drop player' })).toBeEnabled()
})
