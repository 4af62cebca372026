import { leagueDirectory, leagueDirectoryDraftDates } from '@/api/vuzazad/actions/registration'
import type { Fields } from '@/api/vuzazad/services/endpoint'
import type { JoinableLeague } from '@/domain/league/types'
import { leagueActions } from '@/store/actionTypes/league'
import type { AppThunk } from '@/store/types'
import { isWinner } from '@/store/userSelectors'
import type { DraftFormat } from './draftChoice'
import { reportFailedRequest } from './reportFailedRequest'

interface DraftsOfDay {
  readonly day: string
  readonly format: DraftFormat | ''
}

/** Resolves with the days on which public leagues draft, or `undefined` if the load failed. */
export const loadDraftDays =
  (format: DraftFormat): AppThunk<Promise<readonly string[] | undefined>> =>
  async (dispatch, getState) => {
    const query = { leagueType: 'public', draftFormat: format }
    if (await dispatch(leagueDirectoryDraftDates(query))) {
      return getState().leagueState.joinableLeagueDraftDates
    }
    dispatch(reportFailedRequest(leagueActions.GET_LEAGUE_DIRECTORY_DRAFT_DATES_FAILURE))
    return undefined
  }

/** Resolves with the leagues of a draft day and format, or `undefined` if the load failed. */
export const searchDrafts =
  (
    { day, format }: DraftsOfDay,
    more: Fields,
  ): AppThunk<Promise<readonly JoinableLeague[] | undefined>> =>
  async (dispatch, getState) => {
    const query = { filterDraftDate: day || undefined, filterDraftFormat: format || undefined }
    if (!(await dispatch(leagueDirectory({ ...more, ...query })))) {
      dispatch(reportFailedRequest(leagueActions.GET_LEAGUE_DIRECTORY_FAILURE))
      return undefined
    }
    const { joinableLeagues, searchParams } = getState().leagueState
    // The store has only the latest result, which may belong to another screen's search.
    const isAnswer =
      searchParams?.filterDraftDate === day && searchParams.filterDraftFormat === format
    return isAnswer ? (joinableLeagues ?? []) : undefined
  }

export const loadPublicDrafts =
  (drafts: DraftsOfDay): AppThunk<Promise<readonly JoinableLeague[] | undefined>> =>
  (dispatch, getState) =>
    dispatch(
      searchDrafts(drafts, {
        filterWinnersLeague: isWinner(getState().userState) ? undefined : false,
      }),
    )
