import type { GameState } from '@/domain/game/gameSlice'
import { getPlayoffPlan } from '@/domain/league/playoffPlan'
import { RULE_NAMES, RULES, type RuleName, readRules } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { textIn } from '@/i18n/textIn'
import { draftDayText } from '@/screens/join/draftDay'
import type { Rule } from './RuleSection'

// A league's rules as text, for screens that don't change them.

const ITEMS = 'leagueRules.leagueSettingsItems'

/** The website with the undroppable list. */
const LEAGUE_WEBSITE = 'QOR.com'

const wordsOf = (code: string) => code.replaceAll('_', ' ')

/** The text of a rule's choice. */
const textOf = (
  row: 'rosterLockType' | 'standingsTiebreaker' | 'weeksPerPlayoffMatchup',
  code: string,
) => textIn(`${ITEMS}.${row}Options`, code) || wordsOf(code)

const yesOrNo = (isSo: boolean | undefined) => i18nService.t(isSo ? 'global.yes' : 'global.no')

/** "Weeks 15 - 17 - 6 teams": the first week, the last week and the number of teams. */
const playoffsText = (settings: LeagueSettings | undefined) => {
  const plan = settings && getPlayoffPlan(settings)
  if (!plan) return ''
  const teams = i18nService.t('global.teams').toLowerCase()
  return `${i18nService.t('global.weeks')} ${plan.replaceAll('-', ' - ')} ${teams}`
}

type ListedRow = NonNullable<(typeof RULES)[RuleName]['listedAs']>

const LISTED = RULE_NAMES.flatMap((name) => {
  const row = RULES[name].listedAs
  return row ? [{ name, row }] : []
})

/** The text of each row, by the name of its title. */
const textsOf = (league: LeagueSettings | undefined, catalogue: GameState['settings']) => {
  const settings: Partial<LeagueSettings> = league ?? {}
  const rules = readRules(RULE_NAMES, settings, catalogue)
  const choiceOf = (name: RuleName) => {
    const held = rules[name]
    return typeof held === 'boolean' ? yesOrNo(held) : catalogue?.[name]?.options?.[String(held)]
  }
  const choices = Object.fromEntries(LISTED.map(({ name, row }) => [row, choiceOf(name)])) as {
    readonly [Row in ListedRow]: string | undefined
  }
  const hasKeepers = RULES.keeperLockType.counts(rules)
  const rosterLockString = textOf('rosterLockType', rules.rosterLockType)
  return {
    ...choices,
    // Rows with a text of their own.
    allowDraftPickTrades: hasKeepers && choices.allowDraftPickTrades,
    divisions: yesOrNo(settings.hasDivisions),
    freeAgentLockType: rules.waiverLock
      ? i18nService.t(`${ITEMS}.freeAgentLockTypeOptions.yes`, { rosterLockString })
      : yesOrNo(false),
    keeperLockDate:
      RULES.keeperLockDate.counts(rules) && draftDayText(rules.keeperLockDate, 'MMMM dd, yyyy'),
    keeperLockType: hasKeepers && choices.keeperLockType,
    keeperSettings: hasKeepers ? choices.keeperSettings : i18nService.t('global.none'),
    playoffs: playoffsText(league),
    rosterLockType: rosterLockString,
    standingsTiebreaker: textOf('standingsTiebreaker', rules.standingsTiebreaker),
    startOfSeason: settings.startWeek && `${i18nService.t('global.week')} ${settings.startWeek}`,
    teams: String(settings.maxTeams ?? 0),
    undroppableList: rules.undroppableList && LEAGUE_WEBSITE,
    weeksPerPlayoffMatchup: textOf('weeksPerPlayoffMatchup', settings.playoffSegmentSize ?? ''),
    winnersLeague: yesOrNo(settings.winnersLeague),
  }
}

type Row = keyof ReturnType<typeof textsOf>

export const MAIN_RULES: readonly Row[] = [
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
  'undroppableList',
]

const ORDER: readonly Row[] = [
  'divisions',
  'weeksPerPlayoffMatchup',
  'playoffs',
  'teams',
  'viewableToPublic',
  'maxAddsPerSeason',
  'maxAddsPerWeek',
  'maxTradesPerSeason',
  'tradeReviewType',
  'tradeRejectTime',
  'tradeDeadline',
  'waiverPeriod',
  'freeAgentLockType',
  'rosterLockType',
  'startOfSeason',
  'winnersLeague',
  'keeperSettings',
  'keeperLockType',
  'keeperLockDate',
  'allowDraftPickTrades',
  'standingsTiebreaker',
  'allowMatchupTies',
  'undroppableList',
]

/** All listed rules. Those without a place in `ORDER` come last. */
export const WHOLE_RULES: readonly Row[] = [...new Set([...ORDER, ...LISTED.map(({ row }) => row)])]

interface Reading {
  /** Has the names of some rules' choices. Without it, these rules stay empty. */
  readonly catalogue?: GameState['settings']
  readonly rows: readonly Row[]
  /** `undefined` until they have loaded. Some rows are empty then. */
  readonly settings: LeagueSettings | undefined
  /** Text for leagues without an undroppable list. */
  readonly withoutList?: string
}

/** Names and dates, which are shown as they are. */
const VERBATIM: readonly Row[] = ['keeperLockDate', 'undroppableList']

export const reduceLeagueSettingsForDisplay = (reading: Reading): Rule[] => {
  const { catalogue, rows, settings, withoutList = yesOrNo(false) } = reading
  const texts = textsOf(settings, catalogue)
  return rows.map((row) => {
    const title = i18nService.t(`${ITEMS}.${row}`)
    const value = texts[row] || (row === 'undroppableList' ? withoutList : '')
    return { ...(VERBATIM.includes(row) && { isVerbatim: true }), title, value }
  })
}

export const hasValue = ({ value }: Rule) => value !== ''
