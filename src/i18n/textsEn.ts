/*
 * Joins the English texts into one object; if two parts shared a group name, the later part's
 * group would win.
 */
import { LEAGUE_RULES } from './en/leagueRules'
import { LEAGUES } from './en/leagues'
import { PLAYERS } from './en/players'
import { SETTINGS } from './en/settings'
import { START } from './en/start'
import { VELORA } from './en/velora'

export const TEXTS_EN = {
  ...START,
  ...SETTINGS,
  ...LEAGUES,
  ...LEAGUE_RULES,
  ...PLAYERS,
  ...VELORA,
} as const
