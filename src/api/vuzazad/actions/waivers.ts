import { getCurrentSeason } from '@/domain/game/selectors'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { getSelectedWeek } from '@/domain/selected/selectors'
import { waiverActions } from '@/store/actionTypes/waiver'
import { asyncAction } from '@/store/asyncAction'
import { waiversUpdated } from '@/store/flowSlice'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import { type ReplyRecord, recordAt, valueAt } from '@/util/shapeRecord'
import type { OfTeam, ServiceRequest } from '../services/endpoint'
import { League } from '../services/League'
import { getTeamRoster } from './teamRoster'

// A team's waiver claims.

export const purgeAll = () => ({ type: waiverActions.PURGE_ALL })

const waiverOperation = (operation: OperationOf<typeof waiverActions>) =>
  operationTypes(waiverActions, operation)

const gameOf = (name: string, reply: unknown) => {
  const game = getCurrentSeasonOrFirstGame(reply)
  if (game) return game
  throw new Error(`${name} game missing`)
}

/** Throws if the reply lacks the team. */
const withTeam = <Reply>(name: string, { leagueId, teamId }: OfTeam, reply: Reply) => {
  if (valueAt(gameOf(name, reply), 'leagues', leagueId, 'teams', teamId)) return reply
  throw new Error(`${name} team missing`)
}

/** Merges two replies: pending claims are stored with the team, decided ones with the league. */
const joinReplies = (
  { leagueId, teamId }: OfTeam,
  pending: ReplyRecord,
  completed: ReplyRecord,
) => {
  const waiting = recordAt(pending, 'leagues', leagueId)
  const decided = recordAt(completed, 'leagues', leagueId)
  const league = {
    ...waiting,
    players: { ...recordAt(waiting, 'players'), ...recordAt(decided, 'players') },
    waiverRequestIds: valueAt(decided, 'teams', teamId, 'waiverRequestIds'),
    waiverRequests: decided.waiverRequests,
  }
  const game = {
    leagues: { [leagueId]: league },
    players: { ...recordAt(pending, 'players'), ...recordAt(completed, 'players') },
  }
  return { games: { [String(pending.gameId)]: game } }
}

interface LoadParams extends OfTeam {
  readonly bustCache?: boolean | undefined
}

export const getTeamWaiverRequests = asyncAction({
  types: waiverOperation('GET_WAIVER_REQUESTS'),
  call: async (params: LoadParams, { userToken }) => {
    const name = 'getTeamWaiverRequests'
    const cacheBuster = params.bustCache ? Date.now() : undefined
    const load = async (status: 'pending' | 'completed') =>
      gameOf(
        name,
        await League.teamWaiverRequests({ params: { ...params, cacheBuster, status }, userToken }),
      )
    const [pending, completed] = await Promise.all([load('pending'), load('completed')])
    return withTeam(name, params, joinReplies(params, pending, completed))
  },
  ofLeague: 'load',
})

/** Sends a change. The reply has the team's pending claims. */
const changing =
  <Params extends OfTeam>(
    name: string,
    endpoint: (request: ServiceRequest<Params>) => Promise<unknown>,
  ) =>
  async (params: Params, { userToken }: Pick<ServiceRequest<Params>, 'userToken'>) =>
    withTeam(name, params, await endpoint({ params, userToken }))

const remove = changing('deleteTeamWaiverRequests', League.teamDeleteWaiverRequest)

export const deleteTeamWaiverRequest = asyncAction({
  types: waiverOperation('DELETE_WAIVER_REQUEST'),
  call: async (params: Parameters<typeof remove>[0], context) => {
    const reply = await remove(params, context)
    const { dispatch, getState } = context
    const { gameState, selectedState } = getState()
    const { leagueId, teamId } = params
    const season = getCurrentSeason(gameState)
    const week = getSelectedWeek(selectedState)
    await dispatch(getTeamRoster({ leagueId, season, teamId, week }, { quietly: true }))
    dispatch(waiversUpdated())
    return reply
  },
  ofLeague: 'change',
})

export const editTeamWaiverRequestBudget = asyncAction({
  types: waiverOperation('EDIT_WAIVER_REQUEST_BUDGET'),
  call: changing('editTeamWaiverRequestBudget', League.teamEditWaiverRequestBudget),
  ofLeague: 'change',
})

/** Changes the order in which the league tries the team's claims. */
export const reorderTeamWaiverRequests = asyncAction({
  types: waiverOperation('REORDER_WAIVER_REQUESTS'),
  call: changing('reorderTeamWaiverRequests', League.teamReorderWaiverRequests),
  ofLeague: 'change',
})
