/*
 * Renders the whole waivers screen with a store and a fake backend, drives it through presses and
 * typed text, and checks both the requests sent and what is shown. `open` prepares the store, the
 * replies and the first render, so each test calls it first and passes the replies that differ for
 * its case. Checks made before `settle` see the screen while a request is still under way, and
 * those after it see the result of the reply.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { showDialog } from '@/platform/views/dialog'
import { requests } from '@/testing/fakeBackend'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { WaiversScreen } from './WaiversScreen'

beforeAll(speakEnglish)

/**
 * The extra fields are spread last, so they can replace a default, as LOST does with the status.
 */
const claim = (waiverRequestId: string, addPlayerId: string, more = {}) => ({
  addPlayerId,
  budget: '5',
  endDate: '2025-10-07',
  status: 'pending',
  teamId: '1',
  waiverRequestId,
  ...more,
})

/**
 * Claim 21 adds one player and drops another, while claim 22 only adds one, so both kinds are on
 * the screen.
 */
const CLAIMS = { 21: claim('21', '12', { dropPlayerId: '15' }), 22: claim('22', '14') }
const LOST = claim('9', '16', { resultReason: 'He was taken.', status: 'completed' })

/** The server's reply, with the claims in the order of these ids. */
const replyWith = (waiverRequestIds: readonly string[], waiverType = 'season budget') =>
  sampleWeek({
    settings: { waiverType },
    team: { waiverRequestIds, waiverRequests: { ...CLAIMS, 9: LOST } },
  })

const open = async (different: Parameters<typeof answerWith>[1] = {}, waiverType?: string) => {
  const store = await openTeamWeek()
  const waiting = replyWith(['21', '22'], waiverType)
  const decided = sampleWeek({
    league: { waiverRequests: { 9: LOST } },
    team: { waiverRequestIds: ['9'] },
  })
  // Pending and decided claims come from the same endpoint and are told apart by the `status`
  // query. The replies of a test are spread last, so they win over these.
  answerWith(waiting, {
    'league/standings': waiting,
    'league/team/waiverrequests': (query: URLSearchParams) =>
      query.get('status') === 'pending' ? waiting : decided,
    ...different,
  })
  render(
    <Provider store={store}>
      <WaiversScreen />
    </Provider>,
  )
  await settle()
  return store
}

const sentTo = (endpoint: string) =>
  requests().flatMap((request) =>
    request.startsWith(endpoint) ? [new URLSearchParams(request.split('?')[1])] : [],
  )
/**
 * With no field on the screen, `getAllByLabelText` throws. The root stands in only for a place
 * beyond the last field.
 */
const offerOf = (place: number) =>
  screen.getAllByLabelText('Waiver Offer Amount Text Field')[place] ?? screen.root

test('a refused bid stays in its field until the server accepts another', async () => {
  const refusal = { errors: [{ id: 'budget', message: 'You have $40 left.' }] }
  const store = await open({
    'league/team/editwaiverrequestbudget': (query: URLSearchParams) =>
      query.get('waiverBudget') === '' ? replyWith(['21', '22']) : { status: 400, body: refusal },
  })
  // This submits the untouched field. The list of sent bids below starts with "50", so an
  // unchanged bid must send nothing.
  fireEvent(offerOf(0), 'submitEditing')
  fireEvent.changeText(offerOf(0), '50')
  fireEvent(offerOf(0), 'submitEditing')
  await settle()
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Waiver Request Update Failed',
    message: 'You have $40 left.',
  })
  expect(offerOf(0)).toHaveProp('value', '50')

  fireEvent.changeText(offerOf(0), '')
  fireEvent(offerOf(0), 'submitEditing')
  await settle()
  // An emptied field is sent as an empty bid. The reply to it holds claim 21 with a budget of "5",
  // so the field then shows the server's value instead of the typed one.
  const sent = sentTo('league/team/editwaiverrequestbudget')
  expect(sent.map((query) => query.get('waiverBudget'))).toEqual(['50', ''])
  expect(offerOf(0)).toHaveProp('value', '5')
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Waiver Request Updated' }])
})

test('a claim is deleted after the user has confirmed it', async () => {
  await open({ 'league/team/deletewaiverrequest': replyWith(['22']) })
  expect(screen.getByText('Claim 2')).toBeOnTheScreen()
  const buttons = () => screen.getAllByRole('button', { name: 'Delete' })
  fireEvent.press(buttons()[0] ?? screen.root)
  // Pressing the button only asks the question, so nothing may have been sent yet.
  expect(sentTo('league/team/deletewaiverrequest')).toHaveLength(0)
  const question = jest.mocked(showDialog).mock.lastCall?.[0]
  expect(question?.message).toContain('Add Abel Reed\nDrop Abel Lane')
  // The dialog is a mock, so the test runs the handler of its last button, which is "Yes".
  act(() => {
    question?.buttons?.at(-1)?.onPress?.()
  })
  expect(buttons()[0]).toBeDisabled()
  await settle()
  expect(sentTo('league/team/deletewaiverrequest')[0]?.get('waiverRequestId')).toBe('21')
  expect(screen.queryByText('Abel Reed')).toBeNull()
  expect(screen.queryByText('Claim 2')).toBeNull()
})

test('a new order shows at once, and is undone if the server refuses it', async () => {
  const store = await open({ 'league/team/reorderwaiverrequests': 400 }, 'rolling')
  const order = () =>
    screen
      .getAllByRole('button', { name: /^Add / })
      .map((player) => player.props.accessibilityLabel)
  const [first, second] = order()
  const moveFirst = (actionName: string) =>
    fireEvent(screen.getAllByLabelText('Start reorder')[0] ?? screen.root, 'accessibilityAction', {
      nativeEvent: { actionName },
    })
  // The first claim can't move further up, so this must send nothing. Only the move down yields a
  // request, with the ids "22,21".
  moveFirst('up')
  moveFirst('down')
  // No reply has been awaited yet, so the new order can't have come from the server.
  expect(order()).toEqual([second, first])
  await settle()
  const sent = sentTo('league/team/reorderwaiverrequests')
  expect(sent.map((query) => query.get('waiverRequestIds'))).toEqual(['22,21'])
  expect(order()).toEqual([first, second])
  expect(store.getState().flowState.alerts).toMatchObject([{ type: 'warning' }])
})

test('the report says why a claim failed', async () => {
  await open()
  fireEvent.press(screen.getByRole('tab', { name: 'Waiver Report' }))
  await settle()
  // Claim 9 is the one id in the reply for decided claims, and the reason shown is its
  // `resultReason`.
  expect(screen.getByText('Claim Denied')).toBeOnTheScreen()
  expect(screen.getByText('He was taken.')).toBeOnTheScreen()
})
