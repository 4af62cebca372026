import { leagueDirectory } from '@/api/vuzazad/actions/registration'
import type { LeagueDirectorySearchParams } from '@/domain/league/types'
import { showAlert } from '@/store/flowSlice'
import { keptView } from '@/store/keptView'
import { perStore } from '@/store/perStore'
import type { AppThunk, RootState } from '@/store/types'
import { isWinner } from '@/store/userSelectors'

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

/** The search parameters for fan leagues. The server's reply can have others, too. */
const FIELDS = [...FILTERS, 'count', 'leagueType', 'offset', 'searchQuery'] as const

export type QueryField = (typeof FIELDS)[number]

/** An empty text allows any value. A field that is `null` isn't sent. */
export type DirectoryQuery = {
  readonly [Field in QueryField]?: string | number | boolean | null | undefined
}

export const isFiltered = (query: DirectoryQuery) => FILTERS.some((field) => query[field])

const FAN_LEAGUES = 'private'

/** All fan leagues that the user can join. Winners leagues are for users who have won a league. */
const getDefaultQuery = (isForWinner: boolean): DirectoryQuery => ({
  count: 100,
  filterWinnersLeague: isForWinner ? null : false,
  leagueType: FAN_LEAGUES,
  offset: 0,
  searchQuery: '',
})

const queryOf = keptView(
  (answered: Partial<LeagueDirectorySearchParams> = {}, isForWinner: boolean): DirectoryQuery =>
    // The last search may have been for public leagues, on another screen.
    answered.leagueType === FAN_LEAGUES
      ? Object.fromEntries(FIELDS.map((field) => [field, answered[field]]))
      : getDefaultQuery(isForWinner),
)

/** The query of the listed leagues. */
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

/** Loads the fan leagues without a filter or search text. */
export const listAllLeagues = (): AppThunk<Promise<boolean>> => (dispatch, getState) =>
  dispatch(list(getDefaultQuery(isWinner(getState().userState))))

/** Clears the filters and the search text. If the load fails, they stay and a message is shown. */
export const clearFilters = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await dispatch(listAllLeagues())) return
  dispatch(
    showAlert({ message: 'Your filters couldn’t be cleared. Please try again.', type: 'warning' }),
  )
}

/** Changes the last query, even if that is still loading, so that quick changes add up. */
export const searchDirectory =
  (changes: DirectoryQuery): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const last = underWay(getState).get(DIRECTORY) ?? getDirectoryQuery(getState())
    return dispatch(list({ ...last, offset: 0, ...changes }))
  }
