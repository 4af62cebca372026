import type { LiveDraftInfo, LiveDraftPlayer } from '@/domain/draft/types'
import type { StatLine } from '@/domain/player/types'
import { figureOf } from '@/domain/stats/figureOf'

/** Last season's figures, and the season for which the teams are drafted. */
export type DraftSeasons = Pick<LiveDraftInfo, 'previousSeason' | 'projectedStatSeason'>

/** What stands nowhere under the name of its column. */
const getOwnFigures = (player: LiveDraftPlayer, season: string): StatLine => {
  const projected = player.projectedStats?.season?.[season]
  return {
    averageDraftPosition: player.researchStats?.season?.[season]?.averageDraftPosition,
    // The draft ranks by its own league's rules, and lists the players so.
    ...(player.rank && { draftRank: player.rank }),
    projectedPts: projected?.pts,
    rank: player.rank,
    // It tells whom to take, so it ends with the player's pick.
    valueBasedRank: player.pickId ? undefined : projected?.valueBasedRank,
  }
}

/** A player's figure in a column of the pool. */
export const getFigure = (player: LiveDraftPlayer, statId: string, seasons: DraftSeasons) => {
  const season = seasons.projectedStatSeason
  const own = getOwnFigures(player, season)
  if (statId in own) return figureOf(own, statId)
  const line = [
    player.ranks?.season?.[season],
    player.draftStats?.season?.[season],
    player.advanced?.season?.[season],
    player.stats?.season?.[seasons.previousSeason],
  ].find((figures) => figures && statId in figures)
  return figureOf(line, statId)
}
