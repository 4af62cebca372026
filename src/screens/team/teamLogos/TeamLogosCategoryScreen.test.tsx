/*
 * Follows one visit to a logo category, from a failed load to a saved choice. The store, actions
 * and screen are real, while the backend is fake and gets new replies between the steps. The order
 * matters: the logos must arrive before one can be chosen, and the failed save must come before
 * the one that works.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { press, settle } from '@/testing/steps'
import { TeamLogosCategoryScreen } from './TeamLogosCategoryScreen'

const logosOf = (...ids: string[]) =>
  ids.map((logoId) => ({ logoId, logoImageUrl: `http://league.test/${logoId}.png` }))

/**
 * Two categories, so that the count of two radios also proves that the logo of the other one is
 * left out.
 */
const teamLogos = [
  { categoryName: 'East', logos: logosOf('BAY') },
  { categoryName: 'West', logos: logosOf('ELK', 'OWL') },
]

const league = sampleReply(
  { [currentGameId]: [sampleLeague('7')] },
  { leagueIds: ['7'], teamLogos },
)

test('a failed load can be tried again, and the library closes once the logo is saved', async () => {
  // Replaced, so that going back is recorded but navigates nowhere.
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
  await settle()
  // The logos can now be loaded, while saving is set up to fail.
  backend({ 'game/teamlogos': league, 'league/team/editsettings': 503 })
  await press(/Try again/)
  expect(screen.getAllByRole('radio')).toHaveLength(2)
  expect(screen.getByRole('button', { name: /Select logo/i })).toBeDisabled()

  // Labels count within the category, so “Logo 2” is OWL, as the request below confirms.
  fireEvent.press(screen.getByRole('radio', { name: 'Logo 2' }))
  await press(/Select logo/i)
  expect(requests().at(-1)).toBe('league/team/editsettings?leagueId=7&teamId=1&teamLogoId=OWL')
  expect(goBack).not.toHaveBeenCalled()

  backend({ 'league/team/editsettings': league })
  // Nothing is chosen anew: the selection has outlived the failed save.
  await press(/Select logo/i)
  expect(goBack).toHaveBeenCalledWith('team-logos-navigator')
  expect(getState().flowState.alerts.map(({ message }) => message)).toEqual([
    'Error updating image',
    'Team settings updated',
  ])
})
