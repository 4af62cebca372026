import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import {
  type RuleGroup,
  reduceScoringSettingsForDisplay,
} from '@/screens/join/leagueInformation/scoringGroups'
import type { Rule } from '@/screens/join/rules/RuleSection'
import {
  hasValue,
  MAIN_RULES,
  reduceLeagueSettingsForDisplay,
} from '@/screens/join/rules/settingRows'

// The rules of the room's league, for whoever wants to look them up while he drafts.

type GameConfig = GameState['vuzazadConfig']

export const getRosterPositionsData = (
  { rosterSlots }: LeagueSettings,
  config: GameConfig,
): Rule[] =>
  Object.entries(rosterSlots).flatMap(([slotId, { num }]) => {
    const title = config?.rosterSlots[slotId]?.name || slotId
    return num ? [{ title, value: String(num) }] : []
  })

/** What the league hasn't set has no row. */
export const getLeagueSettingsData = (settings: LeagueSettings): Rule[] =>
  reduceLeagueSettingsForDisplay({ rows: MAIN_RULES, settings }).filter(hasValue)

/** What counts in no known unit is left out. */
export const getScoringSettingsData = (settings: LeagueSettings, config: GameConfig): RuleGroup[] =>
  reduceScoringSettingsForDisplay(settings, config).map(({ rules, title }) => ({
    rules: rules.filter(hasValue),
    title,
  }))
