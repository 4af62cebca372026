/*
 * Loads and edits a team's watch list without letting an outdated answer replace a newer list. The
 * exported thunks first note their team in `currentTeam` and then dispatch the inner action. An
 * edit keeps its result in `editedLists` for five seconds, and loads of that team use it instead
 * of the server's list. Both variables belong to the module, so all stores share them.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { asyncAction } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { valueAt } from '@/util/shapeRecord'
import type { OfTeam, ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { playerOperation, replyAlone } from './operation'

/**
 * Takes only the list out of the reply. An empty array counts as a list; only a missing one
 * throws.
 */
const withWatchlist = async ({ leagueId, teamId }: OfTeam, request: Promise<unknown>) => {
  const game = getCurrentSeasonOrFirstGame(await request)
  const watchlist = valueAt(game, 'leagues', leagueId, 'teams', teamId, 'watchlist')
  if (watchlist) return { watchlist }
  throw new Error('teamWatchlist missing watchlist')
}

type LoadParams = ParamsOf<typeof League.teamWatchlist>

const EDIT_SETTLES_AFTER = 5000

/** Team → its list after an edit. For some seconds, the server may still send the old one. */
const editedLists = new Map<string, { readonly watchlist: unknown }>()

/** The team of the latest load or edit. The store holds only this team's list. */
let currentTeam = ''

/**
 * The key needs both ids, such as `7/1`, because teams of different leagues can have the same
 * `teamId`.
 */
const teamOf = ({ leagueId, teamId }: OfTeam) => `${leagueId}/${teamId}`

const loadWatchlist = asyncAction({
  types: playerOperation('GET_TEAM_WATCHLIST'),
  call: async (params: LoadParams, { userToken }) => {
    const editedList = () => editedLists.get(teamOf(params))
    if (editedList()) return editedList()
    const loaded = await withWatchlist(params, League.teamWatchlist({ params, userToken }))
    // Looks again, because an edit may have finished while this load was waiting. Its list then
    // wins.
    return editedList() ?? loaded
  },
  toPayload: replyAlone,
  failure: 'silent',
  newestOf: () => 'the watch list',
  ofLeague: 'load',
})

interface EditParams extends OfTeam {
  readonly add: boolean
  readonly playerId: string
}

const sendEdit = asyncAction({
  types: playerOperation('EDIT_TEAM_WATCHLIST'),
  call: async ({ add, leagueId, playerId, teamId }: EditParams, { userToken }) => {
    const change = add ? { addPlayerId: playerId } : { dropPlayerId: playerId }
    const params = { ...change, leagueId, teamId }
    const team = teamOf(params)
    const edited = await withWatchlist(params, League.teamEditWatchlist({ params, userToken }))
    editedLists.set(team, edited)
    setTimeout(() => editedLists.delete(team), EDIT_SETTLES_AFTER)
    // If another team has become current, the payload stays empty so that the store keeps that
    // team's list. The edited list is still in the map for the next load.
    return team === currentTeam ? edited : {}
  },
  toPayload: replyAlone,
  failure: 'silent',
  rejectsWith: 'error',
  ofLeague: 'change',
})

export const getTeamWatchlist =
  (params: LoadParams): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    currentTeam = teamOf(params)
    return dispatch(loadWatchlist(params))
  }

export const editTeamWatchlist =
  (edit: EditParams): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    currentTeam = teamOf(edit)
    return dispatch(sendEdit(edit))
  }
