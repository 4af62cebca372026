import type { getAutopickCards, LeagueCardData } from '@/domain/league/leagueCards'
import { homeActions } from './actionTypes/home'
import { userActions } from './actionTypes/user'
import { sliceReducer } from './sliceReducer'

/** A user's leagues as home showed them last, for the next start to begin with. */
export interface LastLeagues {
  readonly userId: string
  readonly cards: {
    readonly autopicks: ReturnType<typeof getAutopickCards>
    /** Of this season alone. */
    readonly leagueCount: number
    readonly leagues: LeagueCardData[]
  }
  readonly registration: 'open' | 'closed' | 'full'
  /** How long they stay true as far as anybody knows, in epoch milliseconds. */
  readonly holdUntil: number
  readonly ranksHoldUntil: number
  /** By the ids of the leagues that are still to draft, or do so now. */
  readonly draftsHoldUntil: Readonly<Record<string, number>>
}

export interface HomeState {
  readonly status: string
  /** Null where the next start has to begin with something else. */
  readonly lastLeagues?: LastLeagues | null
}

const getInitialHomeState = (): HomeState => ({ status: homeActions.START })

export const homeReducer = sliceReducer<HomeState>({
  initial: getInitialHomeState,
  on: {
    [homeActions.KEEP_LEAGUES]: (state, lastLeagues: LastLeagues | null) => ({
      ...state,
      lastLeagues,
    }),
    [userActions.LOGOUT_SUCCESS]: getInitialHomeState,
  },
  becomes: { [homeActions.KEEP_LEAGUES]: null, [userActions.LOGOUT_SUCCESS]: null },
})
