/*
 * Loads a week's matchups, their points and highlights, recaps and the scoreboard.
 * `getGameScoreboard` builds on `getGameMatchup`, which loads one week, or both weeks of a
 * two-week playoff matchup. Which weeks and positions to request depends on the league's rules, so
 * a load with points goes through `loadByRules` and may run twice. Results travel up as booleans,
 * and a recap needs its matchup to be in the store already.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import { getPlayoffsOtherWeek } from '@/domain/league/weeks'
import { getLeagueWeekMatchups } from '@/domain/matchup/selectors'
import { isTeamInMatchup } from '@/domain/matchup/sides'
import { withLeague } from '@/domain/replies/gamesEnvelope'
import { matchupActions } from '@/store/actionTypes/matchup'
import { allWorked } from '@/store/allWorked'
import { asyncAction, type Manner } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import type { AppThunk } from '@/store/types'
import { League } from '../services/League'
import { loadByRules, loadLeagueWeekPoints } from './leagueWeek'
import { getPlayerVideos } from './player'
import { getTopPlayers } from './playerLists'

export const purgeAll = () => ({ type: matchupActions.PURGE_ALL })

interface MatchupParams {
  readonly leagueId: string
  readonly season: string
  readonly week: number
  /** Needed to load the other week of a two-week playoff matchup. */
  readonly currentWeek?: number | null | undefined
  readonly userId?: string | undefined
  readonly options?:
    | {
        readonly includePlayerLiveProjectedStats?: boolean | undefined
        /** Default: true. */
        readonly includePlayerPoints?: boolean | undefined
        readonly includePlayerVideos?: boolean | undefined
      }
    | undefined
}

const loadWeek = asyncAction({
  types: operationTypes(matchupActions, 'GET_GAME_MATCHUP'),
  call: async ({ leagueId, week }: MatchupParams, { userToken }) => {
    const reply = await League.matchups({
      params: { forcePlayoffs: 1, includeRosters: 1, leagueId, week: String(week) },
      userToken,
    })
    // Throws if the reply lacks this league, so that the week counts as failed.
    return withLeague('leagueMatchups', leagueId, reply)
  },
  failure: 'report',
  ofLeague: 'load',
})

/** Loads a week's matchups with lineups and points, and the other week of two-week matchups. */
export const getGameMatchup =
  (params: MatchupParams, manner?: Manner): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { currentWeek, leagueId, options, season, week } = params
    // Dispatched at once, because with unknown rules `loadWeek` starts only after they have
    // loaded, and until then the slice wouldn't show that anything is under way.
    dispatch({ type: matchupActions.GET_GAME_MATCHUP_PENDING })
    const hasPoints = options?.includePlayerPoints ?? true
    // May run a second time after newer rules have arrived, so it reads the settings inside
    // instead of once outside.
    const load = () => {
      const settings = getLeagueSettings({ ...getState(), leagueId })
      const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings: settings, week })
      // In a two-week matchup with week 16 selected and 15 as the other week, this makes four
      // entries: matchups and points for 16, then for 15. Without points, `!hasPoints` puts true
      // in their place, so their absence doesn't count as a failure.
      return allWorked(
        (otherWeek ? [week, otherWeek] : [week]).flatMap((ofWeek) => [
          dispatch(loadWeek({ ...params, week: ofWeek }, manner)),
          !hasPoints || dispatch(loadLeagueWeekPoints({ leagueId, options, season, week: ofWeek })),
        ]),
      )
    }
    // Not awaited yet, so that the highlights load alongside. Without points, the rules aren't
    // loaded, and the other week is found just from settings that the store already holds.
    const hasWeeks = hasPoints ? dispatch(loadByRules(leagueId, load)) : load()
    // Highlights are optional, so their failure doesn't count.
    if (options?.includePlayerVideos)
      await dispatch(getPlayerVideos({ clipType: 'In Game Highlight', limit: 100, season, week }))
    return hasWeeks
  }

interface RecapParams {
  readonly leagueId: string
  readonly teamId: string
  readonly week: number
}

/** Loads the recap of a matchup's finished week. */
export const getGameMatchupRecap = asyncAction({
  types: operationTypes(matchupActions, 'GET_GAME_MATCHUP_RECAP'),
  call: async ({ leagueId, teamId, week }: RecapParams, { getState, userToken }) => {
    const params = { leagueId, teamId, week: String(week) }
    const recap = await League.teamMatchupRecap({ params, userToken })
    // Read after the reply, so a matchup that was stored during the request still counts.
    const matchups = getLeagueWeekMatchups({ ...getState(), leagueId, week })
    if (matchups.some((matchup) => isTeamInMatchup({ matchup, teamId }))) return recap
    throw new Error('matchupRecap missing its matchup')
  },
  failure: 'report',
})

interface ScoreboardParams extends Pick<MatchupParams, 'currentWeek' | 'leagueId' | 'options'> {
  readonly playersCount: number
  readonly season: string
  readonly week: number
}

/** Loads a week's matchups and the players with the most points. */
export const getGameScoreboard = asyncAction({
  types: operationTypes(matchupActions, 'GET_GAME_SCOREBOARD'),
  // `playersCount` is split off because it concerns the top players alone; the rest goes on to the
  // matchups.
  call: ({ playersCount, ...params }: ScoreboardParams, { dispatch }, manner) => {
    const { leagueId, season, week } = params
    return allWorked([
      dispatch(getGameMatchup(params, manner)),
      dispatch(
        getTopPlayers({ count: playersCount, leagueId, season, statsType: 'weekPts', week }),
      ),
    ])
  },
  // Both parts have stored their own replies by now, so the success action carries no payload.
  toPayload: () => undefined,
  // A missing part still ends in the success action, so the matchups can show, but the thunk
  // resolves with false.
  isWhole: (hasAll) => hasAll,
  failure: 'report',
})
