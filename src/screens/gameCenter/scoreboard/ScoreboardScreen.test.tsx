/*
 * Runs the scoreboard screen with a store and a fake backend, for a past week and for a week with
 * games in progress. `leagueIn` builds a league's reply, `answers` maps such replies to the
 * requested paths, and `open` loads them into a store, selects league and week and renders the
 * screen. The matchup card is mocked, so the tests read the props it received.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { pass, settle } from '@/testing/steps'
import { ScoreboardCard } from '../cards/ScoreboardCard'
import { ScoreboardScreen } from './ScoreboardScreen'

jest.mock('@/navigation/navigationFunctions', () => ({ debouncedNavigate: jest.fn() }))

// Draws nothing, so a player's name found on the screen can't come from a card.
jest.mock('../cards/ScoreboardCard', () => ({ ScoreboardCard: jest.fn(() => null) }))

const card = jest.mocked(ScoreboardCard)

// `drawnCards` reads all calls of this shared mock, so those of an earlier test must go.
beforeEach(() => {
  card.mockClear()
})

const CURRENT_WEEK = 6
const PASSING_TOUCHDOWNS = '6'

/** Team → touchdowns of its only player. */
const TOUCHDOWNS = { 1: 1, 2: 2, 3: 5, 4: 0 }

const playersWith = (touchdowns: Readonly<Record<string, number>>, week: string) =>
  Object.fromEntries(
    Object.entries(touchdowns).map(([playerId, count]) => [
      playerId,
      {
        playerId,
        name: `Player ${playerId}`,
        firstName: 'Player',
        lastName: playerId,
        position: 'QB',
        stats: { week: { 2025: { [week]: { [PASSING_TOUCHDOWNS]: count } } } },
      },
    ]),
  )

const leagueIn = (week: string, touchdowns = TOUCHDOWNS) => {
  const teams = Object.fromEntries(
    Object.keys(TOUCHDOWNS).map((id) => {
      // One slot per team, and its player has the team's id, so a team's points are its player's:
      // at 4 per touchdown, team 3 gets 5 × 4 = 20.
      const roster = { O: [{ isEditable: false, playerId: id, rosterSlotId: '1' }] }
      return [id, sampleTeam(id, id, { rosters: { [week]: roster } })]
    }),
  )
  const league = sampleLeague('7', {
    matchups: {
      51: { awayTeam: { teamId: '3' }, homeTeam: { teamId: '4' }, week },
      52: { awayTeam: { teamId: '2' }, homeTeam: { teamId: '1' }, week },
    },
    positions: {
      QB: { playerIds: ['1', '3'], players: { 1: { playerId: '1' }, 3: { playerId: '3' } } },
      K: { playerIds: ['2'], players: { 2: { playerId: '2' } } },
    },
    season: '2025',
    settings: {
      endWeek: '17',
      positionIds: ['1', '7'],
      rosterSlotIds: ['1'],
      rosterSlots: [{ rosterSlotId: '1', num: '1' }],
      scoring: { stats: { [PASSING_TOUCHDOWNS]: '4' } },
      startWeek: '1',
    },
    teams,
  })
  // The state names week 6 as current whatever `week` is, so a reply for week 5 is one for a past
  // week.
  return sampleReply(
    { [currentGameId]: [league] },
    {
      leagueIds: ['7'],
      players: playersWith(touchdowns, week),
      positionCategories: {},
      rosterSlots: { 1: { rosterSlotId: '1', abbr: 'QB', name: 'QB', playerPositions: ['QB'] } },
      state: {
        season: '2025',
        week: CURRENT_WEEK,
        isLiveGames: true,
        isSeasonStarted: true,
        isWeekGamesCompleted: false,
        isWeekGamesStarted: true,
      },
      stats: { [PASSING_TOUCHDOWNS]: { id: PASSING_TOUCHDOWNS, scoringType: 'points' } },
    },
  )
}

const answers = (touchdowns = TOUCHDOWNS) => {
  // Matchups and week stats follow the week in the query; the other paths answer with week 5.
  const ofWeek = (query: URLSearchParams) => leagueIn(query.get('week') ?? '5', touchdowns)
  const league = leagueIn('5', touchdowns)
  return {
    'game/rosterslots': league,
    'game/state': league,
    'game/stats': league,
    'league/matchups': ofWeek,
    'league/settings': league,
    'league/topplayers': league,
    'players/weekprojectedstats': league,
    'players/weekstats': ofWeek,
    'user/leagues': league,
  }
}

const open = async (week: number) => {
  backend(answers())
  const store = openStore()
  await store.dispatch(getState())
  // Reads `leagueState` after the game's state has loaded, so the order of these calls matters.
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  store.dispatch(setLeagueId('7'))
  store.dispatch(setWeek(week))
  render(
    <Provider store={store}>
      <ScoreboardScreen />
    </Provider>,
  )
  await settle()
  return store
}

const drawnCards = () =>
  card.mock.calls.map(([{ awayTeam, awayTeamStats, topScoringTeam }]) => ({
    points: awayTeamStats?.points.actual,
    team: awayTeam.teamName,
    topScoringTeam,
  }))

test('a past week shows its best players, the top score and that its games didn’t load', async () => {
  await open(CURRENT_WEEK - 1)
  // Matchup 52 is stored after 51, with team 2 away and team 1 at home, yet its card is expected
  // first, with team 1 in the away place.
  expect(drawnCards()).toEqual([
    { points: 4, team: 'Team 1', topScoringTeam: false },
    { points: 20, team: 'Team 3', topScoringTeam: true },
  ])
  expect(screen.getByText('Couldn’t load games')).toBeTruthy()

  // The reply lists player 1 before 3; the expected order is by points, 20 before 4.
  fireEvent.press(screen.getByText('P. 3'))
  expect(debouncedNavigate).toHaveBeenLastCalledWith(
    'player-profile-carousel-navigator',
    expect.objectContaining({
      params: expect.objectContaining({
        focusedPlayer: '3',
        players: [
          { firstName: 'Player', lastName: '3', playerId: '3' },
          { firstName: 'Player', lastName: '1', playerId: '1' },
        ],
      }),
    }),
  )
  // Player 2 has the position QB in its own record, but is expected here because the reply lists
  // it under K.
  fireEvent.press(screen.getByText('K'))
  expect(screen.queryByText('P. 3')).toBeNull()
  expect(screen.getByText('P. 2')).toBeTruthy()
})

test('during games the points are updated, and only the changed matchup is redrawn', async () => {
  await open(CURRENT_WEEK)
  // Drops the cards of the first drawing, so that what follows counts redraws alone.
  card.mockClear()
  backend(answers({ ...TOUCHDOWNS, 3: 6 }))
  await pass(30_000)
  // Team 3 now has 6 × 4 = 24 points. Matchup 52 is unchanged and must not be drawn again. Unlike
  // in the past week, the highest score isn't marked.
  expect(drawnCards()).toEqual([{ points: 24, team: 'Team 3', topScoringTeam: false }])
})
