import { type ReplyRecord, recordAt, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

// Format of the version-2 backend's replies: {games: {id: game}, systemConfig}. Each season is a
// game.

const orNothing = (game: unknown): ReplyRecord | undefined => (isRecord(game) ? game : undefined)

export const getCurrentSeasonGame = (envelope: unknown) => {
  const currentGameId = valueAt(envelope, 'systemConfig', 'currentGameId')
  return orNothing(valueAt(envelope, 'games', String(currentGameId ?? '')))
}

/** The game of the earliest season, because JavaScript sorts whole-number keys. */
export const getFirstGame = (envelope: unknown) =>
  orNothing(Object.values(recordAt(envelope, 'games'))[0])

export const getLastGame = (envelope: unknown) =>
  orNothing(Object.values(recordAt(envelope, 'games')).at(-1))

export const getCurrentSeasonOrFirstGame = (envelope: unknown) => {
  const currentGameId = valueAt(envelope, 'systemConfig', 'currentGameId')
  const isNamed = typeof currentGameId === 'string' && currentGameId !== ''
  return isNamed ? getCurrentSeasonGame(envelope) : getFirstGame(envelope)
}

/** Returns the reply, or throws if it doesn't have the requested league. */
export const withLeague = <Reply>(name: string, leagueId: string | undefined, reply: Reply) => {
  const game = getCurrentSeasonOrFirstGame(reply)
  if (!game) throw new Error(`${name} missing current game`)
  if (!valueAt(game, 'leagues', leagueId ?? '')) throw new Error(`${name} missing league`)
  return reply
}
