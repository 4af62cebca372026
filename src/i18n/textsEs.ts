/*
 * Joins the Spanish texts in the same order as the English ones; `langResources` adds the `titles`
 * group itself.
 */
import { LEAGUE_RULES } from './es/leagueRules'
import { LEAGUES } from './es/leagues'
import { PLAYERS } from './es/players'
import { SETTINGS } from './es/settings'
import { START } from './es/start'
import { VELORA } from './es/velora'

export const TEXTS_ES = {
  ...START,
  ...SETTINGS,
  ...LEAGUES,
  ...LEAGUE_RULES,
  ...PLAYERS,
  ...VELORA,
} as const
