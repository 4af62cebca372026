import { isDeepStrictEqual as equals } from 'node:util'
import { act, render } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { Provider } from 'react-redux'
import { withSeasonMoments } from '@/app/season/withSeasonMoments'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { MatchupScreen } from '@/screens/gameCenter/matchup/MatchupScreen'
import { ScoreboardScreen } from '@/screens/gameCenter/scoreboard/ScoreboardScreen'
import { HomeScreen } from '@/screens/home/HomeScreen'
import { LeagueStandingsScreen } from '@/screens/league/LeagueStandingsScreen'
import { TeamRosterScreen } from '@/screens/team/TeamRosterScreen'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { MINUTE, WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { LAST_WEEK } from '../../server/season/calendar'
import { createRandom } from '../../server/season/random'
import type { Person } from '../../server/season/types'
import { openLeague } from './openLeague'
import { heldSeason, shownSeason } from './seasonSaid'

const START = { week: 7, day: 'Tuesday', time: '09:00' } as const

/** How long a screen in view may be behind the league, and how often it is looked at meanwhile. */
const LAG = 11 * MINUTE
const STEP = MINUTE / 2

const NoCallToAction = () => null

/** All that a user may have open at once. */
const App = withSeasonMoments(() => (
  <>
    <HomeScreen WatchCallToAction={NoCallToAction} />
    <TeamRosterScreen />
    <MatchupScreen />
    <ScoreboardScreen />
    <LeagueStandingsScreen />
  </>
))

const lockPhone = (isLocked: boolean) =>
  act(async () => {
    const state = isLocked ? 'background' : 'active'
    Object.assign(AppState, { currentState: state })
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state)
  })

/**
 * Somebody plays from week 7 to the end without ever loading the app anew, while his rivals trade,
 * claim and change their lineups. Fails at the first look at which the app says something else than
 * the league.
 */
export const followSeason = async ({ email, userId }: Person, seed: number) => {
  const world = await openLeague(START, seed)
  const { dispatch, getState, launch, leagues, network, realLeague, signIn } = world
  const random = createRandom(seed, 'whole season')
  await signIn(email)
  await launch()
  const drafted = leagues.leaguesOf(userId).filter(({ isDrafted }) => isDrafted)
  const chooseLeague = () => act(async () => dispatch(setLeagueId(random.pick(drafted).id)))
  await chooseLeague()
  await lockPhone(false)
  render(
    <Provider store={getStore()}>
      <App />
    </Provider>,
  )

  const compare = () => {
    const leagueId = getSelectedLeagueId(getState().selectedState)
    const shown = shownSeason(getState())
    const held = heldSeason(world, { leagueId, owners: shown.owners, userId })
    return { held, isSame: equals(shown, held), shown }
  }
  const looksOf = (week: number) => {
    const games = realLeague.gamesOfWeek(week)
    const [first, last] = [games.at(0), games.at(-1)]
    const { startsAt } = realLeague.week(week)
    return [
      startsAt,
      ...(first ? [first.kickoff] : []),
      realLeague.momentOf(random.pick(games), random.integer(0, 3600)),
      ...(last ? [realLeague.momentOf(last, 3600)] : []),
      startsAt + random.next() * WEEK,
    ].sort((one, other) => one - other)
  }

  for (const look of range(START.week + 1, LAST_WEEK).flatMap(looksOf)) {
    await lockPhone(true)
    jest.setSystemTime(Math.max(look - STEP, Date.now()))
    await lockPhone(false)
    if (random.chance(0.5)) await chooseLeague()

    let compared = compare()
    for (let time = 0; time < STEP || (time < LAG && !compared.isSame); time += STEP) {
      await act(async () => {
        jest.advanceTimersByTime(STEP)
        await network.quiet()
      })
      compared = compare()
    }
    const when = `${new Date().toUTCString()}, ${getState().selectedState.leagueId}`
    expect({ when, ...compared.shown }).toEqual({ when, ...compared.held })
  }
}
