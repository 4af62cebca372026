import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { setLeagueId } from '@/store/selectedSlice'
import { TeamLogosCategoryScreen } from './TeamLogosCategoryScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const letPass = () => act(() => jest.advanceTimersByTimeAsync(500))

const press = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await letPass()
}

const logosOf = (...ids: string[]) =>
  ids.map((logoId) => ({ logoId, logoImageUrl: `http://league.test/${logoId}.png` }))

const teamLogos = [
  { categoryName: 'East', logos: logosOf('BAY') },
  { categoryName: 'West', logos: logosOf('ELK', 'OWL') },
]

const league = sampleReply(
  { [currentGameId]: [sampleLeague('7')] },
  { leagueIds: ['7'], teamLogos },
)

test('the library can be asked for again, and closes once the team has its logo', async () => {
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
  backend({ 'league/settings': league, 'user/leagues': league })
  const store = openStore()
  const { dispatch, getState } = store
  await dispatch(getUserLeaguesAndSettings(getState().leagueState))
  dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <TeamLogosCategoryScreen categoryName="West" />
    </Provider>,
  )
  await letPass()
  backend({ 'game/teamlogos': league, 'league/team/editsettings': 503 })
  await press(/Try again/)
  expect(screen.getAllByRole('radio')).toHaveLength(2)
  expect(screen.getByRole('button', { name: /Select logo/i })).toBeDisabled()

  fireEvent.press(screen.getByRole('radio', { name: 'Logo 2' }))
  await press(/Select logo/i)
  expect(requests().at(-1)).toBe('league/team/editsettings?leagueId=7&teamId=1&teamLogoId=OWL')
  expect(goBack).not.toHaveBeenCalled()

  backend({ 'league/team/editsettings': league })
  await press(/Select logo/i)
  expect(goBack).toHaveBeenCalledWith('team-logos-navigator')
  expect(getState().flowState.alerts.map(({ message }) => message)).toEqual([
    'Error updating image',
    'Team settings updated',
  ])
})
