import type { getAutopickCards, LeagueCardData } from '@/domain/league/leagueCards'
import { homeActions } from './actionTypes/home'
import { userActions } from './actionTypes/user'
import { sliceReducer } from './sliceReducer'

/** The user's leagues as home last showed them. The next start shows them at once. */
export interface LastLeagues {
  readonly userId: string
  readonly cards: {
    readonly autopicks: ReturnType<typeof getAutopickCards>
    /** Number of leagues in this season. */
    readonly leagueCount: number
    readonly leagues: LeagueCardData[]
  }
  readonly registration: 'open' | 'closed' | 'full'
  /** When the cards become outdated, in ms since 1970. */
  readonly holdUntil: number
  readonly ranksHoldUntil: number
  /** League id → when the state of its draft becomes outdated, in ms since 1970. */
  readonly draftsHoldUntil: Readonly<Record<string, number>>
}

export interface HomeState {
  readonly status: string
  /** Null if the next start has to load the leagues first. */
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
