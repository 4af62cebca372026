import { getPlayer } from '@/domain/player/selectors'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { asyncAction, type Context } from '@/store/asyncAction'
import { tradesUpdated, waiversUpdated } from '@/store/flowSlice'
import { recordAt, valueAt } from '@/util/shapeRecord'
import type { OfTeam, ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { getTopFreeAgents } from './league'
import { loadShownWeek } from './loadShownWeek'
import { playerOperation, replyAlone } from './operation'

// Adds, drops and trades players.

interface OfRoster extends OfTeam {
  /** The week on the screen. The reply contains its roster. */
  readonly returnWeek: number
}

interface AddParams extends OfRoster {
  readonly addPlayerId: string
  /** An empty id means that nobody is dropped. */
  readonly dropPlayerIds?: readonly string[] | undefined
  /** The bid as typed by the user. */
  readonly waiverBid?: string | undefined
  /** The player is on waivers and can only be claimed. */
  readonly waiverRequest?: boolean | undefined
}

/** A step failed, but others succeeded. Those aren't undone, so the message names them. */
class PartlyDoneError extends Error {
  readonly data: object

  constructor(cause: unknown, id: string, message: string) {
    super(message, { cause })
    const data = recordAt(cause, 'data')
    const said = Array.isArray(data.errors) ? data.errors : []
    this.data = { ...data, errors: [...said, { id, message }] }
  }
}

class AddAfterDropsError extends PartlyDoneError {
  constructor(cause: unknown, names: readonly string[]) {
    const message = `You dropped ${names.join(' and ')}, but the new player wasn’t added.`
    super(cause, 'playersDropped', message)
  }
}

class ClaimsCutShortError extends PartlyDoneError {
  readonly standing: readonly string[]

  constructor(cause: unknown, standing: readonly string[], drops: readonly string[]) {
    const message = `Not all of your claims went through. Submitted: ${drops.join(', ')}.`
    super(cause, 'claimsStand', message)
    this.standing = standing
  }
}

/** The drops whose claims were accepted before `addPlayer` failed. */
export const getStandingClaims = (failure: unknown): readonly string[] =>
  failure instanceof ClaimsCutShortError ? failure.standing : []

/** Sends one claim for each possible drop. The league tries them in this order. */
const claim = async (
  params: AddParams,
  drops: readonly string[],
  { dispatch, getState, userToken }: Context,
) => {
  const standing: string[] = []
  const describeDrop = (playerId: string) => {
    if (!playerId) return 'without a drop'
    const player = getPlayer({ playerId, playerState: getState().playerState })
    return `dropping ${player?.name || 'a player'}`
  }
  let reply: unknown
  try {
    for (const dropPlayerId of drops) {
      reply = await League.teamAddPlayer({ params: { ...params, dropPlayerId }, userToken })
      standing.push(dropPlayerId)
    }
  } catch (error) {
    if (!standing.length) throw error
    dispatch(waiversUpdated())
    throw new ClaimsCutShortError(error, standing, standing.map(describeDrop))
  }
  return reply
}

const dropFirst = async (
  params: AddParams,
  drops: readonly string[],
  userToken: Context['userToken'],
) => {
  const replies = await Promise.allSettled(
    drops.map((dropPlayerId) =>
      League.teamDropPlayer({ params: { ...params, dropPlayerId }, userToken }),
    ),
  )
  const dropped = replies.flatMap((reply, index) => {
    if (reply.status === 'rejected') return []
    const id = drops[index] ?? ''
    const game = getCurrentSeasonOrFirstGame(reply.value)
    return [String(valueAt(game, 'players', id, 'name') ?? `player ${id}`)]
  })
  return { dropped, failure: replies.find((reply) => reply.status === 'rejected') }
}

const addAfterDrops = async (
  params: AddParams,
  drops: readonly string[],
  userToken: Context['userToken'],
) => {
  const { dropped, failure } = await dropFirst(params, drops, userToken)
  try {
    if (failure) throw failure.reason
    return await League.teamAddPlayer({ params, userToken })
  } catch (error) {
    throw dropped.length ? new AddAfterDropsError(error, dropped) : error
  }
}

const addOrClaim = (params: AddParams, context: Context) => {
  const { userToken } = context
  const drops = params.dropPlayerIds ?? []
  if (params.waiverRequest && drops.length) return claim(params, drops, context)
  if (drops.length > 1) return addAfterDrops(params, drops, userToken)
  return League.teamAddPlayer({ params: { ...params, dropPlayerId: drops[0] }, userToken })
}

interface MoveReply {
  readonly response: unknown
  /** The current week, in which the move takes effect. */
  readonly presentWeek: number
}

const toMove = (response: unknown, { leagueId }: OfTeam, { getState }: Context): MoveReply => ({
  response,
  presentWeek: determineDefaultWeek({ ...getState(), leagueId }),
})

export const addPlayer = asyncAction({
  types: playerOperation('ADD_PLAYER'),
  call: async (params: AddParams, context) => {
    const { dispatch } = context
    const response = await addOrClaim(params, context)
    await dispatch(getTopFreeAgents({ ...params, week: params.returnWeek }))
    if (params.waiverRequest) dispatch(waiversUpdated())
    return toMove(response, params, context)
  },
  toPayload: (reply, params) => ({ params, ...reply }),
  afterwards: ({ returnWeek }, { dispatch }) => dispatch(loadShownWeek(returnWeek)),
  rejectsWith: 'error',
  ofLeague: 'change',
})

export const dropPlayer = asyncAction({
  types: playerOperation('DROP_PLAYER'),
  call: async (params: OfRoster & { readonly dropPlayerId: string }, context) => {
    const { userToken } = context
    return toMove(await League.teamDropPlayer({ params, userToken }), params, context)
  },
  toPayload: (reply, params) => ({ params, ...reply }),
  afterwards: ({ returnWeek }, { dispatch }) => dispatch(loadShownWeek(returnWeek)),
  rejectsWith: 'error',
  ofLeague: 'change',
})

export const proposeTrade = asyncAction({
  types: playerOperation('PROPOSE_TRADE'),
  call: async (params: ParamsOf<typeof League.teamProposeTrade>, { dispatch, userToken }) => {
    const reply = await League.teamProposeTrade({ params, userToken })
    dispatch(tradesUpdated())
    return reply
  },
  toPayload: replyAlone,
  rejectsWith: 'error',
  ofLeague: 'change',
})
