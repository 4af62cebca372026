import { getClaimixPlayersPerPosition } from '@/api/vuzazad/actions/playerClaimix'
import { getLeaguePlayersV3, getPlayersV3 } from '@/api/vuzazad/actions/playerLists'
import { getTeamSettingsV3 } from '@/api/vuzazad/actions/team'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { getTeamTradeCoach } from '@/api/vuzazad/actions/trades'
import { getTeamWaiverRequests } from '@/api/vuzazad/actions/waivers'
import { getCurrentWeek } from '@/domain/game/selectors'
import { getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { decimal, textOrEmpty } from '@/util/conversions'
import { recordsOf, valueAt } from '@/util/shapeRecord'
import { METRICS, type Metric } from './metrics'

/** A player to add, and one to drop to make room. Both ids are person ids. */
export interface Suggestion {
  readonly addId: string
  readonly dropId: string
  readonly gain: number
}

/** The suggestions for each metric, best first. */
export type Suggestions = Readonly<Partial<Record<Metric['title'], readonly Suggestion[]>>>

const toSuggestion = (sent: unknown, { drops, gain }: Metric): Suggestion => {
  const [drop] = recordsOf(valueAt(sent, 'relationships', drops, 'data'))
  return {
    addId: textOrEmpty(valueAt(sent, 'relationships', 'player', 'data', 'id')),
    dropId: textOrEmpty(drop?.[1].id),
    gain: decimal(valueAt(sent, 'attributes', gain)) ?? 0,
  }
}

/** Loads the points of suggested players, and whether they are available. */
const askForPlayers =
  ({ leagueId, season }: SelectedId, playerIds: readonly string[]): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { playerState } = getState()
    const isKnown = (qorGlobalEntityId: string) =>
      getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId }) !== undefined
    // A link or a sign-in can open the screen before the list of all players has loaded.
    if (!playerIds.every(isKnown)) await dispatch(getPlayersV3())
    const include = [`weekProjectedPoints.${season}.${getCurrentWeek(getState().gameState)}`]
    await dispatch(getLeaguePlayersV3({ include, leagueId, playerIds }))
  }

const askForSuggestions =
  (id: SelectedId): AppThunk<Promise<Suggestions>> =>
  async (dispatch, getState) => {
    const week = getCurrentWeek(getState().gameState)
    const lists = await Promise.all(
      METRICS.map(async (metric) => {
        const { leagueId, teamId } = id
        const { sort } = metric
        const params = { interval: 'week', leagueId, sort, teamId, week }
        const sent = await getClaimixPlayersPerPosition(params)
        return [metric.title, sent.map((entry) => toSuggestion(entry, metric))] as const
      }),
    )
    const named = lists.flatMap(([, found]) =>
      found.flatMap(({ addId, dropId }) => [addId, dropId]),
    )
    const playerIds = [...new Set(named)].filter(Boolean)
    // If this fails, known players are still suggested. The server refuses to add unavailable ones.
    if (playerIds.length) await dispatch(askForPlayers(id, playerIds)).catch(() => undefined)
    return Object.fromEntries(lists)
  }

/** Loads a team's dashboard. `show` gets the suggestions after all loads have ended. */
export const loadDashboard = (
  id: SelectedId,
  show: (suggestions: Suggestions) => void,
): AppThunk<Promise<boolean>> =>
  sectionLoad(async (dispatch, getState) => {
    const { leagueId, season, teamId } = id
    const week = getCurrentWeek(getState().gameState)
    const [suggestions, hasWorked] = await Promise.all([
      dispatch(askForSuggestions(id)).catch(() => undefined),
      allWorked([
        dispatch(getTeamSettingsV3({ leagueId, teamId })),
        dispatch(getTeamRoster({ leagueId, season, teamId, week }, { quietly: true })),
        dispatch(getTeamWaiverRequests({ bustCache: true, leagueId, teamId })),
      ]),
      // If this fails, the page just doesn't speak of suggested trades.
      dispatch(getTeamTradeCoach({ leagueId, teamId })),
    ])
    show(suggestions ?? {})
    return hasWorked && suggestions !== undefined
  })
