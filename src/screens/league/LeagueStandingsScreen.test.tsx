/*
 * Tests the standings screen against a fake backend and a real store, from the regular season to
 * the time after the playoffs. `open` prepares the store and the replies, renders the screen and
 * waits for it to settle. The tests then check the visible texts, the navigation calls and the
 * weeks for which matchups were requested.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { requests } from '@/testing/fakeBackend'
import { currentGameId, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { LeagueStandingsScreen } from './LeagueStandingsScreen'

// Replaces navigation with a recorder, so the screen can be rendered without a navigator around
// it.
jest.mock('@/navigation/navigationFunctions', () => ({ debouncedNavigate: jest.fn() }))

beforeAll(speakEnglish)

type Members = Readonly<Record<string, unknown>>

/**
 * Both teams get the same record of 9 wins and 3 losses, so only the given place tells them apart.
 */
const placed = (teamId: string, place: number) =>
  sampleTeam(teamId, teamId, {
    stats: { season: { 2025: { losses: 3, place, rank: place, wins: 9 } } },
  })

/**
 * Team 2 comes first and the user's own team 1 second. The champion is thus somebody else, and the
 * order of the table differs from the order of the ids.
 */
const league = {
  divisions: { 1: { divisionId: '1', name: '', teamIds: ['1', '2'] } },
  matchups: {},
  teams: { 1: placed('1', 2), 2: placed('2', 1) },
}

/**
 * The option's key must equal the `playoffs` setting in `open`, because the screen finds the
 * readable text through it.
 */
const playoffs = { options: { '16-17-4': 'Weeks 16 to 17, 4 teams' }, title: 'Playoffs' }
const catalogue = sampleReply({ [currentGameId]: [] }, { settings: { playoffs } })

/**
 * `settings` is spread last, so a test can override any of the defaults. The replies are set
 * before rendering, since the screen starts loading as soon as it appears.
 */
const open = async (week: string, settings: Members = {}) => {
  const different = {
    league,
    settings: {
      playoffs: '16-17-4',
      playoffsEndWeek: '17',
      playoffsStartWeek: '16',
      regularSeasonEndWeek: '15',
      ...settings,
    },
    state: { week },
  }
  const store = await openTeamWeek(different)
  await store.dispatch(getState())
  const reply = sampleWeek(different)
  // Only the matchups vary: a number such as 400 stands for a failed request, while the other
  // endpoints go on answering.
  const answer = (matchups: object | number) =>
    answerWith(reply, {
      'game/settings': catalogue,
      'league/matchups': matchups,
      'league/standings': reply,
    })
  answer(reply)
  render(
    <Provider store={store}>
      <LeagueStandingsScreen />
    </Provider>,
  )
  await settle()
  return { breakMatchups: () => answer(400), mendMatchups: () => answer(reply) }
}

/**
 * Lists the requested weeks in order, repeats included. "league/matchups?week=16" adds "16", and
 * requests to other endpoints add nothing.
 */
const weeksAsked = () =>
  requests().flatMap((request) => {
    const [endpoint, query] = request.split('?')
    return endpoint === 'league/matchups' ? [new URLSearchParams(query).get('week')] : []
  })

test('after the season, the screen opens with the champion and the final table', async () => {
  await open('18', { isFinalPlacesUpdated: true })
  expect(screen.getByText('To the 2025 League Champion\nTeam 2')).toBeOnTheScreen()
  expect(screen.getByText('Final Rank')).toBeOnTheScreen()
  // Week 18 lies beyond `playoffsEndWeek`, so the last playoff week, 17, is requested instead.
  expect(weeksAsked()).toEqual(['17'])
})

test('a press on a team opens it, and the user’s own team opens in the team tab', async () => {
  // Week 5 is well before the regular season ends in week 15, so the table of teams is shown.
  await open('5')
  fireEvent.press(screen.getByRole('button', { name: /Team 2/ }))
  expect(debouncedNavigate).toHaveBeenLastCalledWith('team-roster-opponent', {
    leagueId: '7',
    teamId: '2',
    teamName: 'Team 2',
  })
  // The mock keeps the earlier call, which is why only the latest one is compared.
  fireEvent.press(screen.getByRole('button', { name: /Team 1/ }))
  expect(debouncedNavigate).toHaveBeenLastCalledWith('team-navigator', {
    pop: true,
    screen: 'team',
  })
})

test('picking a week loads its brackets, and a failure can be tried again', async () => {
  const { breakMatchups, mendMatchups } = await open('16')
  expect(screen.getByText('Weeks 16 to 17, 4 teams')).toBeOnTheScreen()
  expect(screen.queryByText('Couldn’t load playoffs')).toBeNull()
  // Comes after the first load, so week 16 is already there and only the newly picked week fails.
  breakMatchups()
  fireEvent(screen.getByLabelText('Select playoff week dropdown'), 'valueChange', 17)
  await settle()
  // The exact list also proves that week 16 wasn't requested again and that the failure caused no
  // automatic retry.
  expect(weeksAsked()).toEqual(['16', '17'])
  expect(screen.getByText('Couldn’t load playoffs')).toBeOnTheScreen()

  // The reply must work again before the press, because the button sends the request anew.
  mendMatchups()
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await settle()
  expect(screen.queryByText('Couldn’t load playoffs')).toBeNull()
})
