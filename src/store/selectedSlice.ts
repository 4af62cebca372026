/*
 * Keeps which league and week are shown. Each action creator wraps its argument in a payload
 * object, and the reducer built by `sliceReducer` copies it into the state and stores the action's
 * type as the status. A missing week stands for the default one, so clearing the field is enough
 * to go back to that.
 */
import { selectedActions } from './actionTypes/selected'
import { sliceReducer } from './sliceReducer'

/** The league and week that the app's screens show. */
export interface SelectedState {
  readonly status: string
  readonly leagueId?: string | undefined
  /** Default: the current week, or the closest one that the league shows. */
  readonly week?: number | null | undefined
}

export const setLeagueId = (leagueId: string) => ({
  type: selectedActions.SET_LEAGUE_ID,
  payload: { leagueId },
})

export const setWeek = (week?: number | null) => ({
  type: selectedActions.SET_WEEK,
  payload: { week },
})

export const purgeAll = () => ({ type: selectedActions.PURGE_ALL })

export const getInitialSelectedState = (): SelectedState => ({ status: selectedActions.START })

export const selectedReducer = sliceReducer<SelectedState>({
  initial: getInitialSelectedState,
  on: {
    // A week belongs to the league it was chosen in: with league '7' and week 5, selecting '8'
    // leaves the week undefined, while selecting '7' again keeps 5.
    [selectedActions.SET_LEAGUE_ID]: (
      state,
      { leagueId }: ReturnType<typeof setLeagueId>['payload'],
    ) => ({ ...state, leagueId, week: leagueId === state.leagueId ? state.week : undefined }),
    [selectedActions.SET_WEEK]: (state, { week }: ReturnType<typeof setWeek>['payload']) => ({
      ...state,
      week,
    }),
    // The league and week are cleared by leaving them out. The status copied here is then replaced
    // by this action's type in `sliceReducer`.
    [selectedActions.PURGE_ALL]: ({ status }) => ({ status }),
  },
})
