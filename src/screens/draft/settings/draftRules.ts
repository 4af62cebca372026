import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import {
  type RuleGroup,
  reduceScoringSettingsForDisplay,
} from '@/screens/join/leagueInformation/scoringGroups'
import type { Rule } from '@/screens/join/rules/RuleSection'
import { commonRuleTexts, LEAGUE_WEBSITE, yesOrNo } from '@/screens/join/rules/ruleTexts'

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

const ITEMS = 'leagueRules.leagueSettingsItems'

/** In this order. */
const COMMON = [
  'divisions',
  'weeksPerPlayoffMatchup',
  'playoffs',
  'teams',
  'freeAgentLockType',
  'rosterLockType',
  'startOfSeason',
  'winnersLeague',
  'standingsTiebreaker',
  'allowMatchupTies',
] as const

/** What the league hasn't set has no row. */
export const getLeagueSettingsData = (settings: LeagueSettings): Rule[] => {
  const texts = commonRuleTexts(settings)
  return [
    ...COMMON.map((item) => ({ title: i18nService.t(`${ITEMS}.${item}`), value: texts[item] })),
    {
      isVerbatim: true,
      title: i18nService.t(`${ITEMS}.undroppableList`),
      value: settings.undroppableList ? LEAGUE_WEBSITE : yesOrNo(false),
    },
  ].filter(({ value }) => value)
}

/** What counts in no known unit is left out. */
export const getScoringSettingsData = (settings: LeagueSettings, config: GameConfig): RuleGroup[] =>
  reduceScoringSettingsForDisplay(settings, config).map(({ rules, title }) => ({
    rules: rules.filter(({ value }) => value),
    title,
  }))
