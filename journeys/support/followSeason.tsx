/*
 * Plays the app against the local server through the rest of a season and checks that each screen
 * comes to show the server's facts. A look moves the clock forward while the phone is locked,
 * unlocks it, selects a league and opens the screens in random order. `compare` takes the same
 * facts from the store and from the server, and `lookAt` advances timers until they agree or the
 * allowed lag is used up. The screen in view lives in a module-level observable, so focus changes
 * without remounting.
 */
import { isDeepStrictEqual as equals } from 'node:util'
import { act, render } from '@testing-library/react-native'
import { useSyncExternalStore } from 'react'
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
import { observed } from '@/util/observed'
import { range } from '@/util/values'
import type { League } from '../../server/leagues/types'
import { LAST_WEEK } from '../../server/season/calendar'
import { createRandom } from '../../server/season/random'
import type { Person } from '../../server/season/types'
import { openLeague } from './openLeague'
import { heldSeason, shownSeason } from './seasonSaid'

const START = { week: 7, day: 'Tuesday', time: '09:00' } as const

// How far a visible screen may be behind the server, and how often they are compared.
const LAG = 11 * MINUTE
const STEP = MINUTE / 2

const LOOKS_A_WEEK = 4

const NoCallToAction = () => null

const SCREENS = ['home', 'team', 'matchup', 'scoreboard', 'league'] as const

type ScreenName = (typeof SCREENS)[number]

/** Screen → the facts on it that are compared with the server's. */
const FACTS = {
  home: ['ownRank'],
  team: ['lineup', 'week'],
  matchup: ['points'],
  scoreboard: ['losers', 'owners'],
  league: ['table'],
} as const

const inView = observed<ScreenName>('home')

/** All screens stay mounted, as in tabs. */
const App = withSeasonMoments(() => {
  const shown = useSyncExternalStore(inView.subscribe, inView.get)
  return (
    <>
      <HomeScreen isFocused={shown === 'home'} WatchCallToAction={NoCallToAction} />
      <TeamRosterScreen isFocused={shown === 'team'} />
      <MatchupScreen isFocused={shown === 'matchup'} />
      <ScoreboardScreen isFocused={shown === 'scoreboard'} />
      <LeagueStandingsScreen isFocused={shown === 'league'} />
    </>
  )
})

const lockPhone = (isLocked: boolean) =>
  act(async () => {
    const state = isLocked ? 'background' : 'active'
    Object.assign(AppState, { currentState: state })
    // Calls the listeners recorded by the mocked `addEventListener`, because nothing native sends
    // these events in a test. The event name is ignored, so a listener gets the state even if its
    // subscription has been removed since.
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state)
  })

/**
 * Keeps the app open from week 7 to the end of the season, while other users trade, claim players
 * and change their lineups. Throws if a screen still differs from the server's data after `LAG`.
 */
export const followSeason = async ({ email, userId }: Person, seed: number) => {
  const world = await openLeague(START, seed)
  const { dispatch, getState, launch, leagues, network, realLeague, signIn } = world
  const random = createRandom(seed, 'whole season')
  await signIn(email)
  await launch()
  const drafted = leagues.leaguesOf(userId).filter(({ isDrafted }) => isDrafted)
  const chooseLeague = () => {
    const isGoingOn = ({ calendar }: League) => calendar.endWeek >= realLeague.currentWeek()
    // The first drafted league is appended so that there is still a candidate when no drafted
    // league runs on into the current week. While it is going on it is listed twice: with three
    // running leagues it is picked two times in four.
    const { id } = random.pick(drafted.filter(isGoingOn).concat(drafted.slice(0, 1)))
    return act(async () => dispatch(setLeagueId(id)))
  }
  await chooseLeague()
  await lockPhone(false)
  render(
    <Provider store={getStore()}>
      <App />
    </Provider>,
  )

  const compare = (screen: ScreenName) => {
    const leagueId = getSelectedLeagueId(getState().selectedState)
    const shown = shownSeason(getState())
    const held = heldSeason(world, { leagueId, owners: shown.owners, userId })
    const toldBy = (season: typeof shown) => FACTS[screen].map((fact) => season[fact])
    return { held: toldBy(held), isSame: equals(toldBy(shown), toldBy(held)), shown: toldBy(shown) }
  }
  /** Opens a screen and waits until it agrees with the server's data, at most for `LAG`. */
  const lookAt = async (screen: ScreenName) => {
    await act(async () => inView.set(screen))
    let compared = compare(screen)
    // Runs at least once, because old data could agree by chance right after opening. After that
    // it goes on only while the facts differ: 11 minutes in steps of half a minute allow at most
    // 22 rounds.
    for (let time = 0; time < STEP || (time < LAG && !compared.isSame); time += STEP) {
      await act(async () => {
        jest.advanceTimersByTime(STEP)
        await network.quiet()
      })
      compared = compare(screen)
    }
    const when = `${screen} of ${getState().selectedState.leagueId}, ${new Date().toUTCString()}`
    // `when` stands on both sides, so it can't fail itself but names the screen, league and time
    // in the message.
    expect([when, ...compared.shown]).toEqual([when, ...compared.held])
  }
  const looksOf = (week: number) => {
    const games = realLeague.gamesOfWeek(week)
    const [first, last] = [games.at(0), games.at(-1)]
    const { startsAt } = realLeague.week(week)
    const looks = [
      startsAt,
      ...(first ? [first.kickoff] : []),
      realLeague.momentOf(random.pick(games), random.integer(0, 3600)),
      ...(last ? [realLeague.momentOf(last, 3600)] : []),
      startsAt + random.next() * WEEK,
    ]
    return random.shuffle(looks).slice(0, LOOKS_A_WEEK)
  }

  const looks = range(START.week, LAST_WEEK).flatMap(looksOf)
  for (const look of looks.sort((one, other) => one - other)) {
    await lockPhone(true)
    // Half a minute is taken off because the first `lookAt` advances the clock by one step before
    // it compares. `Date.now()` is the lower limit, since waiting for earlier screens may already
    // have passed this moment. Setting the time fires no timers, so the unlocking that follows is
    // what makes the app notice the jump.
    jest.setSystemTime(Math.max(look - STEP, Date.now()))
    await lockPhone(false)
    await chooseLeague()

    for (const screen of random.shuffle(SCREENS)) await lookAt(screen)
  }
}
