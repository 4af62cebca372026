import { getQorSchedule } from '@/api/realLeague/actions'
import { getClaimixLineup, getClaimixPlayers } from '@/api/vuzazad/actions/playerClaimix'
import { getLeaguePlayersV3, getPlayersV3 } from '@/api/vuzazad/actions/playerLists'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { getPlayer, getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import type { SelectedId } from '@/domain/selected/selectors'
import type { AppThunk } from '@/store/types'
import { ALL_POSITIONS, type ClaimixFilters, getSelectedWeek } from './claimixFilters'
import { playerIncludes } from './playerIncludes'
import { type ClaimixEntry, shapeSuggestions } from './suggestions'

/** Suggested players: `players` for the whole team, `lineup` for each slot. */
export interface ClaimixLists {
  readonly lineup: readonly ClaimixEntry[]
  readonly players: readonly ClaimixEntry[]
}

/** Splits the ids for two requests, since the list may be too long for one address. */
const inHalves = (ids: readonly string[]) => {
  const middle = Math.floor(ids.length / 2)
  return [ids.slice(0, middle), ids.slice(middle)].filter((half) => half.length > 0)
}

/** Loads the suggestions and the data of their players. Rejects if either fails. */
export const loadClaimix =
  (id: SelectedId, filters: ClaimixFilters): AppThunk<Promise<ClaimixLists>> =>
  async (dispatch, getState) => {
    const { duration, playerStatus, positionId, sort } = filters
    const { leagueId, season, teamId, week } = id
    const chosenWeek = getSelectedWeek(duration)
    const wanted = {
      interval: chosenWeek ? 'week' : duration,
      leagueId,
      playerStatus,
      teamId,
      week: chosenWeek,
    }
    const [lineup, players] = await Promise.all([
      getClaimixLineup(wanted),
      getClaimixPlayers({
        ...wanted,
        positionId: positionId === ALL_POSITIONS ? undefined : positionId,
        sort,
      }),
      dispatch(getTeamRoster({ leagueId, season, teamId, week })),
      dispatch(getQorSchedule(season, chosenWeek ?? week)),
    ])
    const lists = { lineup: shapeSuggestions(lineup), players: shapeSuggestions(players) }

    const suggested = [...lists.players, ...lists.lineup].map((entry) => entry.id)
    const held = getState().playerState
    const isKnown = (qorGlobalEntityId: string) =>
      getPlayerByQorGlobalEntityId({ playerState: held, qorGlobalEntityId }) !== undefined
    // A link or a sign-in can open the screen before the list of all players has loaded.
    if (suggested.length && !suggested.some(isKnown)) await dispatch(getPlayersV3())

    const { playerState, teamRosterState } = getState()
    const own = getWeekRoster({ ...id, teamRosterState }).flatMap(
      ({ playerId }) => getPlayer({ playerId, playerState })?.qorGlobalEntityId || [],
    )
    const include = playerIncludes({ chosenWeek, season, week })
    await Promise.all(
      inHalves([...new Set([...suggested, ...own])]).map((playerIds) =>
        dispatch(getLeaguePlayersV3({ include, leagueId, playerIds })),
      ),
    )
    return lists
  }
