/*
 * Loads the game's players and their weekly figures from the v2 API. The weekly loads that can be
 * limited to categories share one query shape, which turns the list into text. `draftClient`
 * builds its request itself and passes no user token.
 */
import { getRequest } from '../request'
import { endpoints, type Fields, joined, type Maybe } from './endpoint'

const { get } = endpoints('v2')

type InCategories = Maybe<{ readonly positionCategories: readonly string[] }>

type OfWeek = InCategories &
  Maybe<{
    readonly season: string
    /** Returns only changes since this update. */
    readonly statUpdateId: string | number
    readonly week: string
  }>

/**
 * `['QB', 'RB']` becomes `QB,RB`. A missing list and an empty one both become `undefined`, whereas
 * `draftClient` passes an empty text.
 */
const inCategories = {
  query: ({ positionCategories, ...others }: OfWeek) => ({
    ...others,
    positionCategories: joined(positionCategories) || undefined,
  }),
}

/** The game's players, independent of a league. */
export const Players = {
  draftClient: (params: InCategories = {}) =>
    getRequest({
      apiEndpoint: 'players/draftclient',
      apiVersion: 'v2',
      params: { positionCategories: joined(params.positionCategories) ?? '' },
    }),
  weekStats: get<OfWeek>('players/weekstats', inCategories),
  weekProjectedStats: get<OfWeek>('players/weekprojectedstats', inCategories),
  weekLiveProjectedStats: get<OfWeek>('players/weekliveprojectedstats', inCategories),
  weekVideos: get<Fields>('players/weekvideos'),
}
