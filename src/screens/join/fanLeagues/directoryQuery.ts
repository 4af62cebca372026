import { leagueDirectory } from '@/api/vuzazad/actions/registration'
import { isWinner } from '@/auth/userSelectors'
import type { LeagueDirectorySearchParams } from '@/domain/league/types'
import { showAlert } from '@/store/flowSlice'
import { keptView } from '@/store/keptView'
import { perStore } from '@/store/perStore'
import type { AppThunk, RootState } from '@/store/types'

const FILTERS = [
  'filterDraftDate',
  'filterDraftFormat',
  'filterDraftType',
  'filterIdp',
  'filterKeeper',
  'filterMaxTeams',
  'filterMinTeams',
  'filterMultipleQBs',
  'filterPpr',
  'filterWaiverBudget',
  'filterWinnersLeague',
  'publishType',
] as const

/** What the fan leagues are searched by; the server's echo may hold more. */
const FIELDS = [...FILTERS, 'count', 'leagueType', 'offset', 'searchQuery'] as const

export type QueryField = (typeof FIELDS)[number]

/** An empty text stands for any value, and null says nothing of the field. */
export type DirectoryQuery = {
  readonly [Field in QueryField]?: string | number | boolean | null | undefined
}

export const isFiltered = (query: DirectoryQuery) => FILTERS.some((field) => query[field])

const FAN_LEAGUES = 'private'

/** All fan leagues that the user may join: those of winners are for winners. */
const getDefaultQuery = (isForWinner: boolean): DirectoryQuery => ({
  count: 100,
  filterWinnersLeague: isForWinner ? null : false,
  leagueType: FAN_LEAGUES,
  offset: 0,
  searchQuery: '',
})

const queryOf = keptView(
  (answered: Partial<LeagueDirectorySearchParams> = {}, isForWinner: boolean): DirectoryQuery =>
    // Another screen may have searched the public leagues last.
    answered.leagueType === FAN_LEAGUES
      ? Object.fromEntries(FIELDS.map((field) => [field, answered[field]]))
      : getDefaultQuery(isForWinner),
)

/** The query that the listed leagues answer. */
export const getDirectoryQuery = ({ leagueState, userState }: RootState) =>
  queryOf(leagueState.searchParams, isWinner(userState))

const underWay = perStore<DirectoryQuery>()
const DIRECTORY = 'directory'

const list =
  (query: DirectoryQuery): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const queries = underWay(getState)
    queries.set(DIRECTORY, query)
    const hasCome = await dispatch(leagueDirectory(query))
    if (queries.get(DIRECTORY) === query) queries.delete(DIRECTORY)
    return hasCome
  }

/** Lists the fan leagues without a filter or a search. */
export const listAllLeagues = (): AppThunk<Promise<boolean>> => (dispatch, getState) =>
  dispatch(list(getDefaultQuery(isWinner(getState().userState))))

/** The same for whoever has filtered them: without an answer, his filters stay. */
export const clearFilters = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await dispatch(listAllLeagues())) return
  dispatch(showAlert({ message: 'Your filters couldn’t be cleared.', type: 'warning' }))
}

/** Goes on from the last query, answered or not, so that two quick changes both count. */
export const searchDirectory =
  (changes: DirectoryQuery): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const last = underWay(getState).get(DIRECTORY) ?? getDirectoryQuery(getState())
    return dispatch(list({ ...last, offset: 0, ...changes }))
  }
