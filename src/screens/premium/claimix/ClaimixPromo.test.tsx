import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_CLAIMIX } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { seasonMoment } from '@/navigation/seasonMoment'
import { syncStorage } from '@/platform/storage/storage'
import { answerWith, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { ClaimixPromo } from './ClaimixPromo'
import { openAdvisedTeam, suggest } from './sampleSuggestions'

jest.mock('@/platform/network/http')
jest.mock('@/platform/system/idle', () => ({
  whenDrawn: async () => undefined,
  whenIdle: async () => undefined,
}))
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

const SUGGESTIONS = 'leagues/7/teams/1/claimixplayers'

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)
beforeEach(() => {
  syncStorage.removeItem('qor.claimix.promo')
  jest
    .spyOn(FeatureService.shared, 'isKeyEnabled')
    .mockImplementation((key) => key === FEATURE_CLAIMIX)
})

const open = async (...team: Parameters<typeof openAdvisedTeam>) => {
  const store = await openAdvisedTeam(...team)
  const { unmount } = render(
    <Provider store={store}>
      <ClaimixPromo isFocused />
    </Provider>,
  )
  await act(async () => undefined)
  await act(async () => undefined)
  return unmount
}

const rows = () => screen.queryAllByTestId('claimixPlayer')
const names = () => rows().map((row) => within(row).getByText(/^M\. /).props.children)

test('shows the two best of those whom the team could have', async () => {
  const suggested = [suggest('21', { rostered: true }), suggest('99'), suggest('22'), suggest('23')]
  await open({ [SUGGESTIONS]: { data: suggested } })
  expect(names()).toEqual(['M. Baker', 'M. Cooper'])
  expect(screen.getAllByText('+1.50')).toHaveLength(2)
})

test('when the season has moved on, it suggests anew', async () => {
  await open()
  const suggested = [suggest('22', { deltaStarterPts: 3 }), suggest('21', { deltaStarterPts: 2 })]
  answerWith(sampleWeek(), { [SUGGESTIONS]: { data: suggested } })
  act(() => seasonMoment.set(seasonMoment.get() + 1))
  expect(await screen.findByText('+3.00')).toBeVisible()
  expect(names()).toEqual(['M. Baker', 'M. Abbot'])
})

test.each([
  ['rolling', 'add-player'],
  ['season budget', 'add-player-waiver-bid'],
])('in a league with %s waivers a claim begins at %s', async (waiverType, screenName) => {
  await open({ [SUGGESTIONS]: { data: [suggest('22'), suggest('23')] } }, waiverType)
  expect(screen.getAllByLabelText('Add Player')).toHaveLength(1)
  fireEvent.press(screen.getByLabelText('Claim'))
  expect(debouncedNavigate).toHaveBeenLastCalledWith('add-player-navigator', {
    screen: screenName,
    params: expect.objectContaining({ fromScreen: 'claimix', playerId: '23' }),
  })
})

test('stays as the user has folded it', async () => {
  const close = await open()
  fireEvent.press(screen.getByLabelText('Collapse'))
  expect(rows()).toHaveLength(0)
  close()
  await open()
  expect(rows()).toHaveLength(0)
  fireEvent.press(screen.getByLabelText('Expand'))
  expect(rows()).toHaveLength(2)
})

test.each([
  ['there are none', { data: [] }, 'Nobody to suggest this week'],
  ['none could be loaded', 500, 'Error fetching player data'],
])('when %s it says so, and still leads to the tool', async (_name, answer, text) => {
  await open({ [SUGGESTIONS]: answer })
  expect(screen.getByText(text)).toBeVisible()
  expect(screen.getByRole('button', { name: /See your full list/i })).toBeVisible()
  expect(screen.queryByLabelText('Collapse')).toBeNull()
})
