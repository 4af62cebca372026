/*
 * Tests the promo card against a real store and faked server answers. `open` prepares a team,
 * renders the card and waits for its load, and the tests then read the rows by their test id. They
 * cover the choice of players, reloading, the way to a claim, the collapsed state and the texts
 * for an empty or failed load.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_CLAIMIX } from '@/config/features/features'
import { seasonMoment } from '@/loading/seasonMoment'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { syncStorage } from '@/platform/storage/storage'
import { answerWith, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { openAdvisedTeam, suggest } from '@/testing/league/sampleWaiverAdvice'
import { speakEnglish } from '@/testing/speakEnglish'
import { ClaimixPromo } from './ClaimixPromo'

// The card waits for `whenIdle` before it loads. Here both waits end at once, so the tests needn't
// wait for the device to be idle.
jest.mock('@/platform/system/idle', () => ({
  whenDrawn: async () => undefined,
  whenIdle: async () => undefined,
}))
// The rest of the module stays real. Just the last step of navigation is replaced, so that a test
// can read its arguments.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

const SUGGESTIONS = 'leagues/7/teams/1/claimixplayers'

beforeAll(speakEnglish)
beforeEach(() => {
  // Removes what an earlier test has stored, so that each test starts from the same card.
  syncStorage.removeItem('qor.claimix.promo')
  jest
    .spyOn(FeatureService.shared, 'isKeyEnabled')
    .mockImplementation((key) => key === FEATURE_CLAIMIX)
})

/**
 * Returns `unmount`, with which a test can close the card and open it again.
 */
const open = async (...team: Parameters<typeof openAdvisedTeam>) => {
  const store = await openAdvisedTeam(...team)
  const { unmount } = render(
    <Provider store={store}>
      <ClaimixPromo isFocused />
    </Provider>,
  )
  // Each empty `act` lets waiting promises finish and applies their state updates. The load has
  // several awaits in a row, hence two rounds.
  await act(async () => undefined)
  await act(async () => undefined)
  return unmount
}

const rows = () => screen.queryAllByTestId('claimixPlayer')
const names = () => rows().map((row) => within(row).getByText(/^M\. /).props.children)

test('the card shows the two best players that the team can add', async () => {
  // Of the four, 21 is on the team already and 99 gets no row, which leaves 22 and 23 in their
  // given order.
  const suggested = [suggest('21', { rostered: true }), suggest('99'), suggest('22'), suggest('23')]
  await open({ [SUGGESTIONS]: { data: suggested } })
  expect(names()).toEqual(['M. Baker', 'M. Cooper'])
  expect(screen.getAllByText('+1.50')).toHaveLength(2)
})

test('suggestions are loaded again when the season moves on', async () => {
  await open()
  const suggested = [suggest('22', { deltaStarterPts: 3 }), suggest('21', { deltaStarterPts: 2 })]
  // The new answer must be in place before the season moves on, because that change starts the
  // second load.
  answerWith(sampleWeek(), { [SUGGESTIONS]: { data: suggested } })
  act(() => seasonMoment.set(seasonMoment.get() + 1))
  expect(await screen.findByText('+3.00')).toBeVisible()
  expect(names()).toEqual(['M. Baker', 'M. Abbot'])
})

test.each([
  ['rolling', 'add-player'],
  ['season budget', 'add-player-waiver-bid'],
])('with %s waivers, a claim opens the screen "%s"', async (waiverType, screenName) => {
  // The two players differ in how they can be had: one row offers "Add Player", and the row of 23
  // offers "Claim".
  await open({ [SUGGESTIONS]: { data: [suggest('22'), suggest('23')] } }, waiverType)
  expect(screen.getAllByLabelText('Add Player')).toHaveLength(1)
  fireEvent.press(screen.getByLabelText('Claim'))
  expect(debouncedNavigate).toHaveBeenLastCalledWith('add-player-navigator', {
    screen: screenName,
    params: expect.objectContaining({ fromScreen: 'claimix', playerId: '23' }),
  })
})

test('the card stays collapsed until the user expands it', async () => {
  const close = await open()
  fireEvent.press(screen.getByLabelText('Collapse'))
  expect(rows()).toHaveLength(0)
  // The card is closed and mounted anew, so the second `open` shows that the collapsed state
  // outlives the component.
  close()
  await open()
  expect(rows()).toHaveLength(0)
  fireEvent.press(screen.getByLabelText('Expand'))
  expect(rows()).toHaveLength(2)
})

test.each([
  ['there are no suggestions', { data: [] }, 'postdraft', 'No suggestions this week'],
  ['the league hasn’t drafted', { data: [] }, 'predraft', 'Suggestions start after your draft.'],
  ['the suggestions fail to load', 500, 'postdraft', 'Error fetching player data'],
])(
  'if %s, the card says so and still links to the waiver tool',
  async (...[, answer, draftStatus, text]) => {
    // The first two cases have the same empty answer, so the draft status alone decides which text
    // appears. In the third, 500 makes the request fail.
    await open({ [SUGGESTIONS]: answer }, 'rolling', { draftStatus })
    expect(screen.getByText(text)).toBeVisible()
    expect(screen.getByRole('button', { name: /See your full list/i })).toBeVisible()
    expect(screen.queryByLabelText('Collapse')).toBeNull()
  },
)
