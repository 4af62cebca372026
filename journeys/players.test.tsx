/** @jest-environment node */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { withSeasonMoments } from '@/app/season/withSeasonMoments'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { AddPlayersScreen } from '@/screens/players/AddPlayersScreen'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'

const START = { week: 7, day: 'Sunday', time: '12:30' } as const

/** How far the screen may be behind the server. */
const LAG = 11 * MINUTE

// The screen is mounted once and stays open. From then on only the clock moves, so whatever
// changes in the rows comes from the app's own updates.
test('the open list of players follows a kickoff and the turn of the week', async () => {
  const { dispatch, getState, launch, network, realLeague, signIn } = await openLeague(START)
  await signIn(MAIN_USER.email)
  await launch()
  const [own] = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  dispatch(setLeagueId(own?.league.id ?? ''))
  // The figures of a whole season and the buttons of other teams' players don't change at a kickoff.
  const initialFilters = {
    playerStatus: 'rostered',
    statsType: 'projectedStats',
    timeType: `season-${getSelectedId(getState()).season}`,
  }
  const Players = withSeasonMoments(() => <AddPlayersScreen initialFilters={initialFilters} />)
  render(
    <Provider store={getStore()}>
      <Players />
    </Provider>,
  )
  await act(() => network.quiet())
  // Nothing is laid out in a test, so the table learns its size from this event.
  const layout = { height: 600, width: 400 }
  fireEvent(screen.getByTestId('statsTable'), 'layout', { nativeEvent: { layout } })

  /** The drawn rows: the game that each shows, and the player's real one. */
  const rows = () =>
    (getState().playerState.filterPlayerIds ?? []).flatMap((playerId) => {
      const player = realLeague.player(playerId)
      const club = player?.clubAbbreviation ?? ''
      const game = realLeague.gameOfClub(club, realLeague.currentWeek())
      const name = `${player?.firstName} ${player?.lastName}`
      const row = screen.queryAllByLabelText(name).find(({ props }) => props.role === 'rowheader')
      const [clock] = row ? within(row).queryAllByTestId('gameClockText') : []
      // Leaves out players who have no game this week or whose row isn't drawn with a clock. The
      // list can therefore be empty, which is why the checks below also demand at least one row.
      if (!game || !row || !clock) return []
      const opponent =
        game.homeAbbreviation === club ? game.awayAbbreviation : game.homeAbbreviation
      // The word boundaries keep a short abbreviation from matching inside a longer one, as LA
      // would in LAC.
      const isOfGame = within(row).queryAllByText(new RegExp(`\\b${opponent}\\b`)).length > 0
      const isScheduled = /[AP]M$/.test(String(clock.props.children))
      // The comparison with `now` is made first, then `===`, then `&&`. A row is true if it names
      // the opponent and shows a time of day exactly as long as the kickoff lies ahead.
      return [{ isTrue: isOfGame && isScheduled === game.kickoff > realLeague.now(), game, name }]
    })
  const isTrue = () => rows().length > 0 && rows().every((row) => row.isTrue)
  // Moves on in steps of half a minute until the rows are true, with at least one step and at most
  // 22 in the 11 minutes of LAG. The checks after the loop then list the rows that are still
  // wrong.
  const follow = async () => {
    for (let time = 0; time < LAG && (time === 0 || !isTrue()); time += MINUTE / 2) {
      await act(async () => {
        jest.advanceTimersByTime(MINUTE / 2)
        await network.quiet()
      })
    }
    expect(rows().filter((row) => !row.isTrue)).toEqual([])
    expect(rows()).not.toEqual([])
  }

  await follow()
  // The earliest kickoff still ahead among the drawn rows. There has to be one, since Math.min of
  // nothing is Infinity, which is no valid time.
  const kickoff = Math.min(
    ...rows().flatMap(({ game }) => (game.kickoff > realLeague.now() ? [game.kickoff] : [])),
  )
  // Setting the time fires no timers; they run in `follow`. Its first step ends 30 seconds before
  // the kickoff, when the row must still show the scheduled time.
  jest.setSystemTime(kickoff - MINUTE)
  await follow()
  jest.setSystemTime(kickoff + MINUTE)
  await follow()
  // In the new week each row has to change to the player's next opponent.
  jest.setSystemTime(realLeague.week(START.week + 1).startsAt)
  await follow()
})
