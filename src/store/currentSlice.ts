/*
 * Holds the season, its type and the week from the latest load. Success replaces the three
 * together and failure empties them together, so they can't come from different replies. During a
 * reload the old values stay readable.
 */
import { currentActions } from './actionTypes/current'
import { textOfError } from './errors'
import { operations, sliceReducer } from './sliceReducer'

/**
 * `{}` stands for an unknown value. Compare `default` with undefined, since a test for truth would
 * take week 0 as unknown.
 */
interface Default<Value> {
  readonly default?: Value | undefined
}

/** The current week of the real league. 0 is a valid week. */
export interface CurrentWeek {
  readonly currentSeason: Default<number>
  readonly currentSeasonType: Default<string>
  readonly currentWeek: Default<number>
}

export interface CurrentState extends CurrentWeek {
  readonly status: string
  readonly error?: string
}

/**
 * The initial state and later failures share these inner objects, so nothing may write into them.
 */
const UNKNOWN_WEEK: CurrentWeek = { currentSeason: {}, currentSeasonType: {}, currentWeek: {} }

export const getInitialCurrentState = (): CurrentState => ({ ...UNKNOWN_WEEK, status: 'start' })

export const currentReducer = sliceReducer<CurrentState>({
  initial: getInitialCurrentState,
  operations: operations(currentActions, {
    GET_SEASON: {
      pending: ({ error: _cleared, ...state }) => state,
      success: (state, { currentSeason, currentSeasonType, currentWeek }: CurrentWeek) => ({
        ...state,
        currentSeason,
        currentSeasonType,
        currentWeek,
      }),
      failure: (state, error: unknown) => ({
        ...state,
        ...UNKNOWN_WEEK,
        error: textOfError(error),
      }),
      onReturn: null,
    },
  }),
  becomes: {
    [currentActions.GET_SEASON_PENDING]: 'pending',
    [currentActions.GET_SEASON_SUCCESS]: 'success',
    [currentActions.GET_SEASON_FAILURE]: 'failure',
  },
})
