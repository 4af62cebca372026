import type { LiveDraftInfo, LiveDraftPlayer } from '@/domain/draft/types'
import type { StatLine } from '@/domain/player/types'
import { figureOf } from '@/domain/stats/figureOf'

/** The last season, and the one that the draft is for. */
export type DraftSeasons = Pick<LiveDraftInfo, 'previousSeason' | 'projectedStatSeason'>

/** Figures that don't come from the statistics that `getFigure` searches. */
const getOwnFigures = (player: LiveDraftPlayer, season: string): StatLine => {
  const projected = player.projectedStats?.season?.[season]
  return {
    averageDraftPosition: player.researchStats?.season?.[season]?.averageDraftPosition,
    // `player.rank` follows the league's own rules, unlike the rank in `draftStats`.
    ...(player.rank && { draftRank: player.rank }),
    projectedPts: projected?.pts,
    rank: player.rank,
    // These recommend picks, so drafted players have none.
    valueBasedRank: player.pickId ? undefined : projected?.valueBasedRank,
    valueBasedScore: player.pickId ? undefined : projected?.valueBasedScore,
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
