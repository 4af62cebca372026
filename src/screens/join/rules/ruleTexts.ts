import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { getPlayoffPlan } from '@/screens/league/rules/settingValues'
import type { Rule } from './RuleSection'

// How a league's rules read to somebody who thinks of joining it. What it hasn't set reads as the
// usual, or as nothing.

type Settings = Partial<LeagueSettings>

const OPTIONS = 'leagueRules.leagueSettingsItems'

/** Where the undroppable list of the real league stands. */
export const LEAGUE_WEBSITE = 'QOR.com'

export const yesOrNo = (isSo: boolean | undefined) =>
  i18nService.t(isSo ? 'global.yes' : 'global.no')

const MATCHUP_LENGTHS = {
  one: `${OPTIONS}.weeksPerPlayoffMatchupOptions.one`,
  two: `${OPTIONS}.weeksPerPlayoffMatchupOptions.two`,
  two_championship: `${OPTIONS}.weeksPerPlayoffMatchupOptions.two_championship`,
} as const

const ROSTER_LOCKS = {
  game_time: `${OPTIONS}.rosterLockTypeOptions.game_time`,
  first_game: `${OPTIONS}.rosterLockTypeOptions.first_game`,
} as const

const isIn = <Table extends object>(table: Table, key: string): key is keyof Table & string =>
  Object.hasOwn(table, key)

const wordsOf = (code: string) => code.replaceAll('_', ' ')

const playoffMatchupText = ({ playoffSegmentSize }: Settings) => {
  const length = playoffSegmentSize ?? ''
  return isIn(MATCHUP_LENGTHS, length) ? i18nService.t(MATCHUP_LENGTHS[length]) : wordsOf(length)
}

/** "Weeks 15 - 17 - 6 teams": the first, the last, and how many play. */
const playoffsText = (settings: LeagueSettings | undefined) => {
  const plan = settings && getPlayoffPlan(settings)
  if (!plan) return ''
  const teams = i18nService.t('global.teams').toLowerCase()
  return `${i18nService.t('global.weeks')} ${plan.replaceAll('-', ' - ')} ${teams}`
}

const rosterLockText = ({ rosterLockType }: Settings) => {
  const type = rosterLockType || 'game_time'
  return isIn(ROSTER_LOCKS, type) ? i18nService.t(ROSTER_LOCKS[type]) : wordsOf(type)
}

const freeAgentLockText = (settings: Settings) =>
  settings.isWaiverLock
    ? i18nService.t(`${OPTIONS}.freeAgentLockTypeOptions.yes`, {
        rosterLockString: rosterLockText(settings),
      })
    : yesOrNo(false)

const startOfSeasonText = ({ startWeek }: Settings) =>
  startWeek ? `${i18nService.t('global.week')} ${startWeek}` : ''

const tiebreakerText = ({ standingsTiebreaker }: Settings) =>
  standingsTiebreaker ? wordsOf(standingsTiebreaker) : 'Head To Head'

/** What all readings of a league's rules have in common, by the key of its title. */
export const commonRuleTexts = (league: LeagueSettings | undefined) => {
  const settings: Settings = league ?? {}
  return {
    allowMatchupTies: yesOrNo(settings.isWeeklyTiesAllowed),
    divisions: yesOrNo(settings.hasDivisions),
    freeAgentLockType: freeAgentLockText(settings),
    playoffs: playoffsText(league),
    rosterLockType: rosterLockText(settings),
    standingsTiebreaker: tiebreakerText(settings),
    startOfSeason: startOfSeasonText(settings),
    teams: String(settings.maxTeams ?? 0),
    weeksPerPlayoffMatchup: playoffMatchupText(settings),
    winnersLeague: yesOrNo(settings.winnersLeague),
  }
}

/** For whom these are enough, in their order. */
const COMMON_RULES = [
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

/** `withoutList` is said where the league lets everybody be dropped. */
export const commonRules = (league: LeagueSettings | undefined, withoutList: string): Rule[] => {
  const texts = commonRuleTexts(league)
  return [
    ...COMMON_RULES.map((key) => ({
      title: i18nService.t(`${OPTIONS}.${key}`),
      value: texts[key],
    })),
    {
      isVerbatim: true,
      title: i18nService.t(`${OPTIONS}.undroppableList`),
      value: league?.undroppableList ? LEAGUE_WEBSITE : withoutList,
    },
  ]
}
