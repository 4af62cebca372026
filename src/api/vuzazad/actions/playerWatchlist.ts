import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { asyncAction } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { valueAt } from '@/util/shapeRecord'
import type { OfTeam, ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { playerOperation, replyAlone } from './operation'

const withWatchlist = async ({ leagueId, teamId }: OfTeam, request: Promise<unknown>) => {
  const game = getCurrentSeasonOrFirstGame(await request)
  const watchlist = valueAt(game, 'leagues', leagueId, 'teams', teamId, 'watchlist')
  if (watchlist) return { watchlist }
  throw new Error('teamWatchlist missing watchlist')
}

type LoadParams = ParamsOf<typeof League.teamWatchlist>

const EDIT_SETTLES_AFTER = 5000

// For some seconds after an edit, the server may still send the team's old list.
const settlingTeams = new Set<string>()

const keyOf = ({ leagueId, teamId }: OfTeam) => `${leagueId}/${teamId}`

const loadWatchlist = asyncAction({
  types: playerOperation('GET_TEAM_WATCHLIST'),
  call: async (params: LoadParams, { userToken }) => {
    const loaded = await withWatchlist(params, League.teamWatchlist({ params, userToken }))
    return settlingTeams.has(keyOf(params)) ? {} : loaded
  },
  toPayload: replyAlone,
  failure: 'silent',
  newestOf: () => 'the watch list',
})

interface EditParams extends OfTeam {
  readonly add: boolean
  readonly playerId: string
}

const sendEdit = asyncAction({
  types: playerOperation('EDIT_TEAM_WATCHLIST'),
  call: ({ add, leagueId, playerId, teamId }: EditParams, { userToken }) => {
    const change = add ? { addPlayerId: playerId } : { dropPlayerId: playerId }
    const params = { ...change, leagueId, teamId }
    return withWatchlist(params, League.teamEditWatchlist({ params, userToken }))
  },
  toPayload: replyAlone,
  failure: 'silent',
  rejectsWith: 'error',
})

export const getTeamWatchlist =
  (params: LoadParams): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    settlingTeams.has(keyOf(params)) || dispatch(loadWatchlist(params))

export const editTeamWatchlist =
  (edit: EditParams): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    const team = keyOf(edit)
    settlingTeams.add(team)
    setTimeout(() => settlingTeams.delete(team), EDIT_SETTLES_AFTER)
    return dispatch(sendEdit(edit))
  }
