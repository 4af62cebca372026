import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import type { Rule } from '@/screens/league/information/RuleSection'
import {
  type RuleGroup,
  reduceScoringSettingsForDisplay,
} from '@/screens/league/information/scoringGroups'
import {
  hasValue,
  MAIN_RULES,
  reduceLeagueSettingsForDisplay,
} from '@/screens/league/information/settingRows'

// The league's rules, as the draft room's settings list them.

type GameConfig = GameState['vuzazadConfig']

export const getRosterPositionsData = (
  { rosterSlots }: LeagueSettings,
  config: GameConfig,
): Rule[] =>
  Object.entries(rosterSlots).flatMap(([slotId, { num }]) => {
    const title = config?.rosterSlots[slotId]?.name || slotId
    return num ? [{ title, value: String(num) }] : []
  })

/** Leaves out settings without a value. */
export const getLeagueSettingsData = (settings: LeagueSettings): Rule[] =>
  reduceLeagueSettingsForDisplay({ rows: MAIN_RULES, settings }).filter(hasValue)

/** Leaves out rules with an unknown `scoringType`, which have no value. */
export const getScoringSettingsData = (settings: LeagueSettings, config: GameConfig): RuleGroup[] =>
  reduceScoringSettingsForDisplay(settings, config).map(({ rules, title }) => ({
    rules: rules.filter(hasValue),
    title,
  }))
