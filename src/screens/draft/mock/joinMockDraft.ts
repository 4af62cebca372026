import { joinMockDraftLeague } from '@/api/draft/loads'
import { serverText } from '@/store/errors'
import type { AppThunk } from '@/store/types'

/** Takes a team of a draft for practice; gives what stood in the way, or nothing. */
export const joinMockDraft =
  (mockLeagueId: string, teamId: string): AppThunk<Promise<string>> =>
  async (dispatch) => {
    try {
      await dispatch(joinMockDraftLeague({ mockLeagueId, teamId }))
      return ''
    } catch (body) {
      return serverText({ data: body }, 'Please check your connection and try again.')
    }
  }
