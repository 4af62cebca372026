/*
 * Loads over HTTP what the socket's events don't bring: a room's info, its players, extra
 * statistics, and the mock drafts to join. Each load combines the types of its actions with a call
 * and, from the reply, a payload. Several calls check the reply and throw if the needed part is
 * missing, so that the load fails instead of passing on a useless reply. The players of the last
 * successful load are held in the module until they are replaced or forgotten.
 */
import { draftStatus } from '@/domain/constants'
import { getFirstGame } from '@/domain/replies/gamesEnvelope'
import { draftActions } from '@/store/actionTypes/draft'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import { valueAt } from '@/util/shapeRecord'
import { replyAlone } from '../vuzazad/actions/operation'
import type { OfLeague, OfTeam } from '../vuzazad/services/endpoint'
import { Game } from '../vuzazad/services/Game'
import { League } from '../vuzazad/services/League'
import { Leagues } from '../vuzazad/services/Leagues'
import { Players } from '../vuzazad/services/Players'

// Requests to the game's backend for draft rooms and mock drafts.

/** The league has no draft to enter. */
export class ClosedDraftError extends Error {}

const draftOperation = (operation: OperationOf<typeof draftActions>) =>
  operationTypes(draftActions, operation)

/** Checks that the reply's game has `member`. */
const withGame = <Reply>(reply: Reply, member: string, message: string) => {
  // Only the presence counts: an empty list passes, a missing member doesn't.
  if (valueAt(getFirstGame(reply), member)) return reply
  throw new Error(message)
}

export const getDraftInfo = asyncAction({
  types: draftOperation('GET_DRAFT_INFO'),
  call: async ({ leagueId }: OfLeague & { readonly mockDraft: boolean }, { userToken }) => {
    const reply = await League.draftInfo({ params: { leagueId }, userToken })
    // The status is read from the entry for this league's id. If the entry is missing, the draft
    // counts as closed.
    const phase = valueAt(getFirstGame(reply), 'leagues', leagueId, 'draftStatus')
    if (phase === draftStatus.draft) return reply
    // The separate class lets callers tell a closed draft from a failed request.
    throw new ClosedDraftError('This league isn’t drafting right now.')
  },
  // `mockDraft` isn't part of the request; it only travels on to the store with `leagueId`.
  toPayload: (draftInfoResponse, params) => ({ ...params, draftInfoResponse }),
  rejectsWith: 'error',
  // Only one draft room is open at a time, so late answers for another one are ignored.
  newestOf: () => 'the room',
})

/** The players of the open draft, kept because each reconnection needs them again. */
let heldPlayers: { readonly categories: string; readonly reply: unknown } | undefined

/**
 * After this, the next `getDraftPlayers` sends a request even for the same categories.
 */
export const forgetDraftPlayers = () => {
  heldPlayers = undefined
}

export const getDraftPlayers = asyncAction({
  types: draftOperation('GET_DRAFT_PLAYERS'),
  withToken: false,
  call: async (positionCategories: readonly string[]) => {
    // The order matters: `['a', 'b']` gives `a,b`, and the reverse order counts as another
    // selection.
    const categories = positionCategories.join()
    if (heldPlayers?.categories === categories) return heldPlayers.reply
    // Checked before it is held, so a reply without players isn't reused and the next call asks
    // again.
    const reply = withGame(
      await Players.draftClient({ positionCategories }),
      'players',
      'draftClientPlayers missing players',
    )
    // Replaces the players of any other selection, as only one reply is held.
    heldPlayers = { categories, reply }
    return reply
  },
  toPayload: (draftPlayersResponse) => ({ draftPlayersResponse }),
  failure: 'silent',
  newestOf: () => 'the room',
})

export const getDraftExtraPlayerStats = asyncAction({
  types: draftOperation('GET_DRAFT_EXTRA_PLAYER_STATS'),
  call: ({ leagueId, teamId }: OfTeam & { readonly season: string }, { userToken }) =>
    Leagues.teamDraftExtraPlayerStats({ params: { leagueId, teamId }, userToken }),
  // The season isn't sent to the server. It is added here so that the store knows what the
  // statistics were requested for.
  toPayload: (response, { season }) => ({ response, season }),
  failure: 'silent',
  // Keyed by league, so a load for one league doesn't outdate that of another.
  newestOf: ({ leagueId }) => leagueId,
})

export const getMockDraftLeagues = asyncAction({
  types: draftOperation('GET_MOCK_DRAFT_LEAGUES'),
  call: async (_params, { userToken }) =>
    withGame(
      await Game.mockDraftLeagues({ params: {}, userToken }),
      'mockDraftLeagueIds',
      'mockDraftLeagues missing leagueIds',
    ),
  toPayload: replyAlone,
  failure: 'silent',
})

export const joinMockDraftLeague = asyncAction({
  types: draftOperation('JOIN_MOCK_DRAFT_LEAGUE'),
  call: (params: { readonly mockLeagueId: string; readonly teamId: string }, { userToken }) =>
    Game.joinMockDraftLeague({ params, userToken }),
  // The ids are added so that the store knows which league and team were joined.
  toPayload: (response, params) => ({ ...params, response }),
  rejectsWith: 'body',
})
