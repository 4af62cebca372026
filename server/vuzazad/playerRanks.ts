import { groupBy } from '@/util/values'
import { remember } from '../season/collections'
import type { Player, Season } from '../season/types'
import { rounded } from './rounded'

/** Rankings by points, by projections and by the editors' opinion. */
const RANKS = ['rank', 'projectedRank', 'editorRank'] as const

export type RankName = (typeof RANKS)[number]

/** Value of `week` that stands for the whole season. */
export const WHOLE_SEASON = 0

/**
 * Players' ranks within their positions. Players with equal points share a rank. Of those with
 * equal projections, the better player comes first, as in lists of players.
 */
export const createRanks = (
  season: Season,
  /** Undefined for a player who hasn't played, or has no projection. They get no rank. */
  scoreOf: (name: RankName, player: Player, week: number) => number | undefined,
) => {
  const players = groupBy(season.players, (player): string => player.position)
  const placesOf = (name: RankName, week: number, position: string) => {
    const ranked = (players.get(position) ?? [])
      .flatMap((player) => {
        const score = scoreOf(name, player, week)
        if (score === undefined) return []
        return { player, score: name === 'rank' ? rounded(score) : score }
      })
      .sort((one, other) => other.score - one.score || other.player.rating - one.player.rating)
    const indexOf = (score: number, index: number) =>
      name === 'rank' ? ranked.findIndex((one) => one.score === score) : index
    return new Map(ranked.map(({ player, score }, index) => [player.id, indexOf(score, index) + 1]))
  }
  const places = remember((name: RankName) =>
    remember((week: number) => remember((position: string) => placesOf(name, week, position))),
  )
  const place = (name: RankName, playerId: string, week = WHOLE_SEASON) => {
    const position = season.player(playerId)?.position
    return (position && places(name)(week)(position).get(playerId)) ?? null
  }

  return {
    place,
    all: (playerId: string, week = WHOLE_SEASON) =>
      Object.fromEntries(RANKS.map((name) => [name, place(name, playerId, week)])),
  }
}

export const isRankName = (name: string): name is RankName => RANKS.some((rank) => rank === name)
