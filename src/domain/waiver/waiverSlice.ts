import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { waiverActions } from '@/store/actionTypes/waiver'
import { type ErrorMessages, withErrors } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { amount, text, textsOrNone } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import {
  always,
  type ReplyRecord,
  recordAt,
  type Shaped,
  shapeMap,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

const REQUEST = {
  waiverRequestId: always(text),
  teamId: always(text),
  addPlayerId: always(text),
  dropPlayerId: always(text),
  /** The bid, in leagues with a waiver budget. */
  budget: always(amount),
  /** "pending" or "completed". */
  status: always(text),
  endDate: always(text),
  /** "successful" if the team got the player. */
  result: always(text),
  resultReason: always(text),
  processedEndDate: always(text),
  /** Other teams' claims for the same player. */
  otherWaiverRequestIds: always(textsOrNone),
}

export type WaiverRequest = Shaped<typeof REQUEST>

export interface WaiverRequests {
  /** Pending claims are in the team's own order, decided ones newest first. */
  readonly waiverRequestIds: readonly string[]
  readonly waiverRequests: Readonly<Record<string, WaiverRequest>>
}

/** The last report of decided claims; `teams` has the pending ones. */
interface LeagueWaivers extends WaiverRequests {
  readonly teams: Readonly<Record<string, WaiverRequests>>
}

type WaiversByLeague = Readonly<Record<string, LeagueWaivers>>

/** Players that come with the claims are only kept in `playerState`, where they stay up to date. */
export interface WaiverState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly leagues: WaiversByLeague
}

export const getInitialWaiverState = (): WaiverState => ({
  leagues: {},
  status: waiverActions.START,
})

const requestsIn = ({ waiverRequestIds, waiverRequests }: ReplyRecord): WaiverRequests => ({
  waiverRequestIds: textsOrNone(waiverRequestIds),
  waiverRequests: shapeMap(waiverRequests, (request) => shapeRecord(REQUEST, request)),
})

interface WaiverPayload {
  readonly params: OfTeam
  readonly response: unknown
}

const reduceLeagues = (
  leagues: WaiversByLeague,
  { params: { leagueId, teamId }, response }: WaiverPayload,
): WaiversByLeague => {
  const league = recordAt(getCurrentSeasonOrFirstGame(response), 'leagues', leagueId)
  const held = leagues[leagueId]
  const report = requestsIn(league)
  const team = valueAt(league, 'teams', teamId)
  return keepUnchanged(leagues, {
    ...leagues,
    [leagueId]: {
      // A reply without the team doesn't change its claims.
      teams: { ...held?.teams, ...(isRecord(team) && { [teamId]: requestsIn(team) }) },
      waiverRequestIds: league.waiverRequestIds
        ? report.waiverRequestIds
        : (held?.waiverRequestIds ?? []),
      waiverRequests: league.waiverRequests ? report.waiverRequests : (held?.waiverRequests ?? {}),
    },
  })
}

/** For requests whose reply has the team's current claims. */
const aboutClaims = {
  needs: ['response'],
  success: (state: WaiverState, payload: WaiverPayload) => ({
    ...state,
    leagues: reduceLeagues(state.leagues, payload),
  }),
  failure: withErrors<WaiverState>,
}

export const waiverReducer = sliceReducer<WaiverState>({
  initial: getInitialWaiverState,
  operations: operations(waiverActions, {
    DELETE_WAIVER_REQUEST: aboutClaims,
    EDIT_WAIVER_REQUEST_BUDGET: aboutClaims,
    GET_WAIVER_REQUESTS: aboutClaims,
    REORDER_WAIVER_REQUESTS: aboutClaims,
  }),
  on: { [waiverActions.PURGE_ALL]: getInitialWaiverState },
})
