/*
 * Turns a league's scoring values into titled groups of rows. One pass looks up each statistic in
 * `config`, skips those without a position of the league, and collects the texts in nested maps.
 * The maps are then spread into the arrays that `RuleGroups` draws.
 */
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import type { Rule } from './RuleSection'

const worthText = (worth: number, scoringType: string | null | undefined) => {
  if (scoringType === 'points') return `${worth} ${i18nService.t('units.points')}`
  if (scoringType === 'yards_per_point') return `${worth} ${i18nService.t('units.ydsPerPoint')}`
  return ''
}

export interface RuleGroup {
  readonly title: string
  readonly rules: readonly Rule[]
}

/** The scoring in groups such as "Passing". Leaves out positions that the league doesn't have. */
export const reduceScoringSettingsForDisplay = (
  { positionCategories, scoring }: LeagueSettings,
  config: GameState['vuzazadConfig'],
): RuleGroup[] => {
  // Group title to statistic name to text. Groups keep the order in which they first appear, and a
  // repeated name within a group takes the later text.
  const groups = new Map<string, Map<string, string>>()
  for (const [statId, worth] of Object.entries(scoring.stats)) {
    // The empty object lets an unknown statistic, or a missing `config`, reach the next line with
    // no category, where it is skipped.
    const { groupName, name, positionCategory, scoringType } = config?.stats[statId] ?? {}
    if (!positionCategory || !positionCategories.includes(positionCategory)) continue
    const category = config?.positionCategories[positionCategory]?.name || positionCategory
    // Just the 'O' category is split by group name; without one, its statistics go under the
    // category's name.
    const group = (positionCategory === 'O' && groupName) || category
    const rules = groups.get(group) ?? new Map<string, string>()
    groups.set(group, rules.set(name || statId, worthText(worth, scoringType)))
  }
  return [...groups].map(([title, rules]) => ({
    title,
    rules: [...rules].map(([name, value]) => ({ title: name, value })),
  }))
}
