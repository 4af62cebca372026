/*
 * Draws the rules of an invented league from weighted tables. A style fixes scoring and slots
 * together and limits the number of teams; the draft type and the other settings are drawn
 * separately. The result depends only on the given `Random` and on the order of the draws.
 */
import type { Random } from '../../season/random'
import { STANDARD_SLOTS } from '../plans'
import { SCORINGS } from '../scoring'
import { DEFAULT_SETTINGS } from '../settings/settings'
import type { League, ScoringRules, SlotCounts } from '../types'

type Rules = Pick<League, 'maxTeams' | 'scoring' | 'settings' | 'slots'>

interface Style {
  /**
   * Relative to the sum of all the weights, which is 13: the first style comes up 5 times in 13.
   */
  readonly weight: number
  readonly scoring: ScoringRules
  readonly slots: SlotCounts
  /**
   * Must be at least 4, the smallest of `SIZES`, or there is no size to pick from.
   */
  readonly mostTeams: number
}

const STYLES: readonly Style[] = [
  { weight: 5, scoring: SCORINGS.reception, slots: STANDARD_SLOTS, mostTeams: 20 },
  { weight: 4, scoring: SCORINGS.standard, slots: STANDARD_SLOTS, mostTeams: 20 },
  {
    weight: 2,
    scoring: SCORINGS.defenders,
    slots: { 1: 1, 2: 2, 3: 2, 4: 1, 10: 1, 7: 1, 8: 1, 14: 2, 20: 6, 21: 2 },
    mostTeams: 14,
  },
  {
    weight: 1,
    scoring: SCORINGS.reception,
    slots: { 1: 2, 2: 2, 3: 2, 4: 1, 10: 1, 7: 1, 8: 1, 20: 6, 21: 1 },
    mostTeams: 12,
  },
  {
    weight: 1,
    scoring: SCORINGS.standard,
    slots: { 1: 1, 2: 2, 3: 2, 4: 1, 9: 1, 7: 1, 8: 1, 20: 6, 21: 1 },
    mostTeams: 12,
  },
]

const DRAFT_TYPES = [
  ['live', 8],
  ['auto', 1],
  ['offline', 1.5],
] as const

/** Number of teams; common sizes are listed more often. */
const SIZES = [4, 6, 8, 8, 10, 10, 10, 10, 12, 12, 12, 14, 16, 18, 20]

/** Random rules of a league; usual ones are more likely. */
export const drawRules = (random: Random): Rules => {
  const { mostTeams, scoring, slots } = random.pickWeighted(STYLES, ({ weight }) => weight)
  const [draftType] = random.pickWeighted(DRAFT_TYPES, ([, weight]) => weight)
  // An autodraft is never an auction, and it skips this draw, which shifts the draws after it.
  const isAuction = draftType !== 'auto' && random.chance(0.3)
  // A limit of 12 leaves 11 entries of `SIZES`, so 10 teams are picked 4 times in 11.
  return {
    maxTeams: random.pick(SIZES.filter((size) => size <= mostTeams)),
    scoring,
    slots,
    settings: {
      ...DEFAULT_SETTINGS,
      draftFormat: isAuction ? 'auction' : 'standard',
      draftType,
      numKeeperPlayers: random.chance(0.2) ? String(random.integer(1, 4)) : '0',
      waiverType: random.chance(0.25) ? 'season budget' : 'standings',
      winnersLeague: random.chance(0.06) ? '1' : '0',
    },
  }
}
