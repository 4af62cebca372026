/** @jest-environment node */

import { getPlayers } from '@/api/vuzazad/actions/playerLists'
import { getSelectedId } from '@/domain/selected/selectors'
import { columnOf } from '@/domain/stats/columns'
import { getStatColumns } from '@/screens/players/playerColumns'
import { playerRequest } from '@/screens/players/playerRequest'
import { getPlayerData } from '@/screens/players/playerRows'
import { createSearchSources } from '@/screens/players/searchSources'
import { setLeagueId } from '@/store/selectedSlice'
import { MAIN_USER } from '../server/leagues/owners'
import { LEAGUE_PLANS } from '../server/leagues/plans'
import { openLeague } from './support/openLeague'

/**
 * Goes through the columns of the player search for each type of stats, loading the list sorted by
 * that column as the app would. It reads the figures back through the app's own row data, checks
 * their order and notes the columns without figures. These must match the list of known empty ones
 * exactly, so a column that loses its figures fails the test, and so does one that gains some.
 */
const WEEK = 9

/** Columns that stay empty, because the invented season has no such figures. */
const EMPTY = {
  stats: ['29 FUM TD', '83 FUM YDS', '93 2-PT RET', '40 MISS 0-19'],
  projectedStats: [
    ...['32 2-PT', '28 RET TDS', '49 SAFETY', '51 BLK', '53 RET TD', '73 INT', '74 FRC FUM'],
    ...['75 FUM REC', '35 FG 0-19'],
  ],
  researchStats: [],
}

test('the player search has figures in every column, and sorts by them', async () => {
  const world = await openLeague({ week: WEEK, day: 'Saturday', time: '12:00' })
  const { dispatch, getState, launch, leagues, signIn } = world
  await signIn(MAIN_USER.email)
  await launch()
  // Has players of all positions.
  const plan = LEAGUE_PLANS.find(({ scoring }) => scoring === 'defenders')
  const league = leagues.leaguesOf(MAIN_USER.userId).find(({ name }) => name === plan?.name)
  dispatch(setLeagueId(league?.id ?? ''))
  const getSources = createSearchSources()

  const filtersOf = (statsType: string) => {
    const season = `season-${getSelectedId(getState()).season}`
    // Research figures are asked for a single week, the other types for the whole season.
    const timeType = statsType === 'researchStats' ? `week-${WEEK}` : season
    return { playerName: '', playerStatus: 'all', position: 'ALL', statsType, timeType }
  }
  /** The column's figures from top to bottom, when the list is sorted by it. */
  const figuresOf = async (filters: ReturnType<typeof filtersOf>, sortStatId: string) => {
    await dispatch(getPlayers(playerRequest(getSelectedId(getState()), { filters, sortStatId })))
    const sources = getSources(getState())
    // The ids are in the order of the answer just loaded. Players without a figure drop out
    // instead of counting as 0, and commas go, so "1,204" becomes 1204.
    return (getState().playerState.filterPlayerIds ?? [])
      .flatMap((playerId) => getPlayerData(sources, filters, playerId).stats[sortStatId] ?? [])
      .map((figure) => Number(String(figure).replaceAll(',', '')))
  }

  const empty: Record<string, string[]> = {}
  for (const statsType of Object.keys(EMPTY)) {
    const filters = filtersOf(statsType)
    const names = new Set<string>()
    for (const id of getStatColumns(filters).flatMap(({ list }) => list)) {
      const { isLeastFirst, title } = columnOf(id)
      const figures = await figuresOf(filters, id)
      if (figures.length === 0) names.add(`${id} ${title}`)
      // With -1 the greatest comes first: 3, 12, 7 has to arrive as 12, 7, 3.
      const direction = isLeastFirst ? 1 : -1
      const sorted = figures.toSorted((one, other) => direction * (one - other))
      // The id and title are equal on both sides, and are there to name the column if the order is
      // wrong.
      expect([id, title, ...figures]).toEqual([id, title, ...sorted])
    }
    // The set drops a column that occurs in several groups but keeps the order of the first finds,
    // so the expected lists must follow the app's order.
    empty[statsType] = [...names]
  }
  expect(empty).toEqual(EMPTY)
})
