import { getTeamProposedTrades } from '@/api/vuzazad/actions/trades'
import type { SelectedId } from '@/domain/selected/selectors'
import { getProposedTrade } from '@/domain/trade/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { loadTeamOfTrade } from '../loadTeamOfTrade'

/** The user's team, and the trade that it has no room for. */
export const loadOffer = (id: SelectedId, tradeId: string): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch, getState) => {
    const { leagueId, teamId } = id
    const { tradeState } = getState()
    return allWorked([
      dispatch(loadTeamOfTrade(id, { isFresh: true })),
      // A page that was loaded anew in a browser has lost it.
      Boolean(getProposedTrade({ leagueId, tradeId, tradeState })) ||
        dispatch(getTeamProposedTrades({ leagueId, teamId })),
    ])
  })
