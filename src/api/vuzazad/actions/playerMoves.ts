import type { AuthToken } from '@/auth/authToken'
import { asyncAction } from '@/store/asyncAction'
import { tradesUpdated, waiversUpdated } from '@/store/flowSlice'
import { recordAt, valueAt } from '@/util/shapeRecord'
import { getCurrentSeasonOrFirstGame } from '../gamesEnvelope'
import type { OfTeam, ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { getTopFreeAgents } from './league'
import { playerOperation, replyAlone } from './operation'

// What changes the players of a team.

interface OfRoster extends OfTeam {
  /** The week on the screen, whose roster the reply carries. */
  readonly returnWeek: number
}

interface AddParams extends OfRoster {
  readonly addPlayerId: string
  /** An empty text stands for a place that is free. */
  readonly dropPlayerIds?: readonly string[] | undefined
  /** The offer as it was typed. */
  readonly waiverBid?: string | undefined
  /** The player is on waivers, so he can only be claimed. */
  readonly waiverRequest?: boolean | undefined
}

type Token = AuthToken | undefined

/** One claim for each player who could go; the server decides which of them wins. */
const claim = async (params: AddParams, drops: readonly string[], userToken: Token) => {
  const [first] = await Promise.all(
    drops.map((dropPlayerId) =>
      League.teamAddPlayer({ params: { ...params, dropPlayerId }, userToken }),
    ),
  )
  return first
}

/** An add that failed after its drops: they stay done, so its message has to name the players. */
class AddAfterDropsError extends Error {
  readonly data: object

  constructor(cause: unknown, names: readonly string[]) {
    const message = `The player was not added, but these were dropped: ${names.join(', ')}.`
    super(message, { cause })
    const data = recordAt(cause, 'data')
    const said = Array.isArray(data.errors) ? data.errors : []
    this.data = { ...data, errors: [...said, { id: 'playersDropped', message }] }
  }
}

const dropFirst = async (params: AddParams, drops: readonly string[], userToken: Token) => {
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

const addAfterDrops = async (params: AddParams, drops: readonly string[], userToken: Token) => {
  const { dropped, failure } = await dropFirst(params, drops, userToken)
  try {
    if (failure) throw failure.reason
    return await League.teamAddPlayer({ params, userToken })
  } catch (error) {
    throw dropped.length ? new AddAfterDropsError(error, dropped) : error
  }
}

const addOrClaim = (params: AddParams, userToken: Token) => {
  const drops = params.dropPlayerIds ?? []
  if (params.waiverRequest && drops.length) return claim(params, drops, userToken)
  if (drops.length > 1) return addAfterDrops(params, drops, userToken)
  return League.teamAddPlayer({ params: { ...params, dropPlayerId: drops[0] }, userToken })
}

export const addPlayer = asyncAction({
  types: playerOperation('ADD_PLAYER'),
  call: async (params: AddParams, { dispatch, userToken }) => {
    const response = await addOrClaim(params, userToken)
    await dispatch(getTopFreeAgents({ ...params, week: params.returnWeek }))
    if (params.waiverRequest) dispatch(waiversUpdated())
    return response
  },
  rejectsWith: 'error',
})

export const dropPlayer = asyncAction({
  types: playerOperation('DROP_PLAYER'),
  call: (params: OfRoster & { readonly dropPlayerId: string }, { userToken }) =>
    League.teamDropPlayer({ params, userToken }),
  rejectsWith: 'error',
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
})
