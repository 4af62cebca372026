import { getPlayer } from '@/domain/player/selectors'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { asyncAction, type Context } from '@/store/asyncAction'
import { serverMessages } from '@/store/errors'
import { tradesUpdated, waiversUpdated } from '@/store/flowSlice'
import { recordAt } from '@/util/shapeRecord'
import { joined, type OfTeam, type ParamsOf } from '../services/endpoint'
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

/** A claim failed after others succeeded. Those stand, so the message names them. */
class ClaimsCutShortError extends Error {
  readonly data: object

  constructor(
    cause: unknown,
    readonly standing: readonly string[],
    drops: readonly string[],
  ) {
    const message = `Not all of your claims went through. Submitted: ${drops.join(', ')}.`
    super(message, { cause })
    const data = recordAt(cause, 'data')
    const said = Array.isArray(data.errors) ? data.errors : []
    this.data = { ...data, errors: [...said, { id: 'claimsStand', message }] }
  }
}

/** The drops whose claims were accepted before `addPlayer` failed. */
export const getStandingClaims = (failure: unknown): readonly string[] =>
  failure instanceof ClaimsCutShortError ? failure.standing : []

/** Claims that have failed. If the league has one of them all the same, only its answer was lost. */
const failedClaims = new Set<string>()

const sendClaim = async (
  params: AddParams & { readonly dropPlayerId: string },
  context: Context,
) => {
  const { addPlayerId, dropPlayerId, leagueId, teamId, waiverBid } = params
  const claim = JSON.stringify([leagueId, teamId, addPlayerId, dropPlayerId, waiverBid])
  try {
    const reply = await League.teamAddPlayer({ params, userToken: context.userToken })
    failedClaims.delete(claim)
    return reply
  } catch (error) {
    const isHeld = serverMessages(error).some(({ id }) => id === 'alreadyClaimed')
    if (isHeld && failedClaims.delete(claim)) return undefined
    if (!isHeld) failedClaims.add(claim)
    throw error
  }
}

/** Sends one claim for each possible drop. The league tries them in this order. */
const claim = async (params: AddParams, drops: readonly string[], context: Context) => {
  const { dispatch, getState } = context
  const standing: string[] = []
  const describeDrop = (playerId: string) => {
    if (!playerId) return 'without a drop'
    const player = getPlayer({ playerId, playerState: getState().playerState })
    return `dropping ${player?.name || 'a player'}`
  }
  let reply: unknown
  try {
    for (const dropPlayerId of drops) {
      // Without the other drops: a request that is repeated later must still be the same.
      const own = { ...params, dropPlayerId, dropPlayerIds: [dropPlayerId] }
      reply = (await sendClaim(own, context)) ?? reply
      standing.push(dropPlayerId)
    }
  } catch (error) {
    if (!standing.length) throw error
    dispatch(waiversUpdated())
    throw new ClaimsCutShortError(error, standing, standing.map(describeDrop))
  }
  return reply
}

/** Adds and drops in one request, so that a lost connection can't leave only the drops. */
const addOrClaim = (params: AddParams, context: Context) => {
  const { userToken } = context
  const drops = params.dropPlayerIds ?? []
  if (params.waiverRequest && drops.length) return claim(params, drops, context)
  return League.teamAddPlayer({
    params: { ...params, dropPlayerId: joined(drops) || undefined },
    userToken,
  })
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
