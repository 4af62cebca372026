/*
 * Keeps the tables of the tournaments, one for each site id. A reply is unwrapped from its game,
 * its entries are given a fixed shape, and the tables are merged into those already held. Purging
 * drops them all.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { leaderboardActions } from '@/store/actionTypes/leaderboard'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { amount, textOrEmpty } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import { always, recordAt, recordsOf, type Shaped, shapeRecord } from '@/util/shapeRecord'

/** A team in a tournament. The fields have the backend's names. */
const ENTRY = {
  rank: always(amount),
  team_id: always(textOrEmpty),
  team_name: always(textOrEmpty),
  team_logo_url: always(textOrEmpty),
  league_id: always(textOrEmpty),
  user_name: always(textOrEmpty),
  record: always(textOrEmpty),
  pts: always(amount),
}

export type LeaderboardEntry = Shaped<typeof ENTRY>

/**
 * `leaderboards` is absent until a first reply has been taken.
 */
export interface LeaderboardState {
  readonly status: string
  /** Site id of the tournament → teams, best first. */
  readonly leaderboards?: Readonly<Record<string, readonly LeaderboardEntry[]>>
}

export const getInitialLeaderboardState = (): LeaderboardState => ({
  status: leaderboardActions.START,
})

/**
 * Keeps the site ids as keys, but drops the keys of the entries, so that each table becomes a
 * plain list.
 */
const shapeLeaderboards = (response: unknown) =>
  Object.fromEntries(
    Object.entries(recordAt(getCurrentSeasonOrFirstGame(response), 'leaderboards')).map(
      ([siteId, entries]) => [
        siteId,
        recordsOf(entries).map(([, entry]) => shapeRecord(ENTRY, entry)),
      ],
    ),
  )

/**
 * The new tables are spread last and replace those with the same site id, whole and not row by
 * row. `keepUnchanged` retains the old objects if a reload brings the same data, which spares
 * selectors that compare by identity.
 */
const takeReply = (state: LeaderboardState, { response }: { readonly response: unknown }) => {
  const leaderboards = { ...state.leaderboards, ...shapeLeaderboards(response) }
  return keepUnchanged(state, { ...state, leaderboards })
}

/**
 * A return from the background resets the status only; the tables stay.
 */
export const leaderboardReducer = sliceReducer<LeaderboardState>({
  initial: getInitialLeaderboardState,
  operations: operations(leaderboardActions, {
    GET_LEADERBOARD: { success: takeReply, onReturn: leaderboardActions.START },
  }),
  on: { [leaderboardActions.PURGE_ALL]: getInitialLeaderboardState },
})
