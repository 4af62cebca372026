import { type ReplyRecord, recordAt, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

// A reply holds its data by game, one game a season: {games: {id: game}, systemConfig}.

const orNothing = (game: unknown): ReplyRecord | undefined => (isRecord(game) ? game : undefined)

export const getCurrentSeasonGame = (envelope: unknown) => {
  const currentGameId = valueAt(envelope, 'systemConfig', 'currentGameId')
  return orNothing(valueAt(envelope, 'games', String(currentGameId ?? '')))
}

/** The games' ids are numbers, so the first is that of the earliest season, the last the latest. */
export const getFirstGame = (envelope: unknown) =>
  orNothing(Object.values(recordAt(envelope, 'games'))[0])

export const getLastGame = (envelope: unknown) =>
  orNothing(Object.values(recordAt(envelope, 'games')).at(-1))

export const getCurrentSeasonOrFirstGame = (envelope: unknown) => {
  const currentGameId = valueAt(envelope, 'systemConfig', 'currentGameId')
  const isNamed = typeof currentGameId === 'string' && currentGameId !== ''
  return isNamed ? getCurrentSeasonGame(envelope) : getFirstGame(envelope)
}

/** Passes on a reply that tells of the league which it was asked for. */
export const withLeague = <Reply>(name: string, leagueId: string | undefined, reply: Reply) => {
  const game = getCurrentSeasonOrFirstGame(reply)
  if (!game) throw new Error(`${name} missing current game`)
  if (!valueAt(game, 'leagues', leagueId ?? '')) throw new Error(`${name} missing league`)
  return reply
}
