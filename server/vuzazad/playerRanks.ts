import { groupBy } from '@/util/values'
import { remember } from '../season/collections'
import type { Player, Season } from '../season/types'
import { rounded } from './rounded'

/** Rankings by points, by projections and by the editors' opinion. */
const RANKS = ['rank', 'projectedRank', 'editorRank'] as const

export type RankName = (typeof RANKS)[number]

/** Value of `week` that stands for the whole season. */
export const WHOLE_SEASON = 0

/** Players' ranks within their positions. Players with equal points share a rank. */
export const createRanks = (
  season: Season,
  /** Undefined for a player who hasn't played, or has no projection. They get no rank. */
  scoreOf: (name: RankName, player: Player, week: number) => number | undefined,
) => {
  const players = groupBy(season.players, (player): string => player.position)
  const placesOf = (name: RankName, week: number, position: string) => {
    const scores = (players.get(position) ?? [])
      .flatMap((player) => {
        const { id, rating } = player
        const score = scoreOf(name, player, week)
        if (score === undefined) return []
        // Many projections are equal, such as those of most kickers. The better player comes first.
        return { id, score: name === 'rank' ? rounded(score) : score + rating / 1000 }
      })
      .sort((one, other) => other.score - one.score)
    const firstWith = (wanted: number) => scores.findIndex(({ score }) => score === wanted)
    return new Map(scores.map(({ id, score }) => [id, firstWith(score) + 1]))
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
