/*
 * Runs the connected hall of fame screen against a real store and a fake backend. `open` loads the
 * game state and the leagues, selects league 7 and renders; each test then supplies the almanac or
 * standings replies it needs. The function that `open` returns changes the replies later, which is
 * how a load can fail first and succeed on a second try.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { Analytics } from '@/config/analytics/Analytics'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { HallOfFameScreen } from './HallOfFameScreen'

// The assertions compare English texts.
beforeAll(speakEnglish)

/**
 * The season is read from the third character on, so `'102023'` stands for 2023.
 */
const PAST_GAMES = ['102023', '102024'] as const

/**
 * Only 2024 has a best team week, so "201.5" appears once the weekly table is shown and not
 * elsewhere.
 */
const almanac = {
  bestTeamWeeks: { 2024: { pts: '201.5', teamName: 'Owls', week: '9' } },
  champions: {
    2023: { teamManagerName: 'Bob', teamName: 'Bears', teamRecord: '9-5' },
    2024: { teamName: 'Owls', teamRecord: '11-3' },
  },
  gameIds: [currentGameId, ...PAST_GAMES],
}

const state = { isSeasonStarted: true, season: '2025', week: 6 }
const settings = { endWeek: '17', startWeek: '1' }

/**
 * `more` is merged into the league itself, next to its settings.
 */
const replyWith = (more: object = {}) =>
  sampleReply(
    { [currentGameId]: [sampleLeague('7', { settings, ...more })] },
    { leagueIds: ['7'], state },
  )

/** Standings after the 2024 season, won by the first team. */
const past = () => {
  const gameId = '102024'
  // Place and rank get the same value, so the order is the same in the final and the regular
  // season table.
  const ofSeason = (place: string) => ({ stats: { season: { 2024: { place, rank: place } } } })
  const teams = {
    1: sampleTeam('1', '1', { name: 'Owls', ...ofSeason('1') }),
    2: sampleTeam('2', '2', { name: 'Bears', ...ofSeason('2') }),
  }
  const reply = sampleReply({ [gameId]: [sampleLeague('7', { gameId, teams })] })
  // The past game has to be the current one within this reply, as it is the only game in it.
  return { ...reply, systemConfig: { currentGameId: gameId } }
}

/**
 * The order matters: replies are set before the first dispatch, the leagues are requested with the
 * `leagueState` left by `getState`, and a league is selected before the screen renders.
 */
const open = async (answers: Parameters<typeof backend>[0]) => {
  const league = replyWith()
  const common = { 'game/state': league, 'league/settings': league, 'user/leagues': league }
  backend({ ...common, ...answers })
  const store = openStore()
  await store.dispatch(getState())
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  store.dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <HallOfFameScreen />
    </Provider>,
  )
  await settle()
  // Later spreads win, so new replies replace earlier ones for the same path and the rest stay
  // available.
  return (more: Parameters<typeof backend>[0]) => backend({ ...common, ...answers, ...more })
}

/** A reply with the league's history and the season for each `gameId`. */
const history = () => {
  // `games` is taken out so that the past seasons can be added to it. They carry just an id and a
  // season.
  const { games, ...reply } = replyWith({ almanac })
  const before = PAST_GAMES.map((gameId) => [gameId, { gameId, season: gameId.slice(2) }])
  return { ...reply, games: { ...Object.fromEntries(before), ...games } }
}

/** The seasons in the first column of each table. */
const rows = () => screen.getAllByText(/^20\d\d$/).map(({ props }) => props.children)

test('champions and highest scores are listed by season, including the current one', async () => {
  await open({ 'league/almanac': history() })
  // Three game ids, the earliest from 2023, give "Est. 2023" and "3rd Season".
  expect(screen.getByText(/3rd Season/)).toHaveTextContent('Est. 2023 | 3rd Season')
  // The first three matches are the champions table; the tables below repeat the years.
  expect(rows().slice(0, 3)).toEqual(['2025', '2024', '2023'])
  expect(screen.getByText('9-5')).toBeOnTheScreen()
  expect(screen.getByText('201.5')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'Season' }))
  expect(screen.queryByText('201.5')).toBeNull()
})

test('a past season shows its final table, and a failed load can be tried again', async () => {
  const track = jest.spyOn(Analytics.shared, 'trackViewWithRecomputedPropertiesCheck')
  const answer = await open({ 'league/almanac': history() })
  const choose = async (gameId: string) => {
    fireEvent(screen.getByTestId('selectionControl'), 'valueChange', gameId, 0)
    await settle()
  }
  await choose('102024')
  // No reply for `league/standings` has been set yet, so this load fails.
  expect(screen.getByText('Couldn’t load league history')).toBeOnTheScreen()

  answer({ 'league/standings': past() })
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await settle()
  // Trying again requests the chosen season, not the almanac.
  expect(requests().at(-1)).toBe('league/standings?gameId=102024&leagueId=7')
  expect(screen.getByText(/To the 2024 League Champion/)).toHaveTextContent(/Owls$/)
  expect(screen.getByText('Final Rank')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'Regular season' }))
  // A string matches the full text, so "Final Rank" would not pass for "Rank".
  expect(screen.getByText('Rank')).toBeOnTheScreen()
  expect(track.mock.lastCall?.[0]).toMatchObject({ pageDetail: '2024' })
})

test('a league in its first season has no dropdown for seasons', async () => {
  await open({ 'league/almanac': replyWith({ almanac: { gameIds: [currentGameId] } }) })
  expect(screen.queryByTestId('selectionControl')).toBeNull()
  expect(screen.getByText(/1st Season/)).toHaveTextContent('Est. 2025 | 1st Season')
  // One row in each of the three tables on show: champions, team weeks and player weeks.
  expect(rows()).toEqual(['2025', '2025', '2025'])
})
