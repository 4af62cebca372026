/*
 * Joins the game's stat definitions with the values a league gives them, producing the rules by
 * which points are counted. Missing settings don't fail: they lead to empty rules and to both
 * scoring switches being off.
 */
import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import { getStarterSlots } from '@/domain/roster/layout'
import { memoize } from '@/util/memoize'
import type { ScoringConfig, ScoringRule } from './types'

interface LeagueInGame {
  readonly gameConfig: GameConfig | null | undefined
  readonly leagueSettings:
    | Pick<LeagueSettings, 'rosterSlotIds' | 'rosterSlots' | 'scoring'>
    | null
    | undefined
}

const scoringRules = ({ gameConfig, leagueSettings }: LeagueInGame) => {
  const rules: Record<string, ScoringRule> = {}
  for (const [id, worth] of Object.entries(leagueSettings?.scoring.stats ?? {})) {
    // A stat counts only if both sides know it; without a game config there are no rules at all.
    const stat = gameConfig?.stats[id]
    if (!stat) continue
    // `worth` lands in one field according to the scoring type: 25 for a `yards_per_point` stat
    // gives `yardsPerPoint` 25 and `points` 0.
    rules[id] = {
      ...stat,
      points: stat.scoringType === 'points' ? worth : 0,
      yardsPerPoint: stat.scoringType === 'yards_per_point' ? worth : 0,
    }
  }
  return rules
}

/** Returns the same object until `gameConfig` or `leagueSettings` changes. */
export const getScoringConfig = memoize(
  ({ gameConfig, leagueSettings }: LeagueInGame): ScoringConfig => ({
    starterSlots: getStarterSlots({ leagueSettings, rosterSlots: gameConfig?.rosterSlots }),
    stats: scoringRules({ gameConfig, leagueSettings }),
    fractionalPts: leagueSettings?.scoring.fractionalPts ?? false,
    negativePts: leagueSettings?.scoring.negativePts ?? false,
  }),
)
