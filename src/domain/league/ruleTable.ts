import { DRAFT_ROWS } from './rules/draftRows'
import { LEAGUE_ROWS } from './rules/leagueRows'
import { PLAYOFF_ROWS } from './rules/playoffRows'
import type { Rule } from './rules/rule'
import { SEASON_ROWS } from './rules/seasonRows'

/**
 * Rules that a commissioner can change, in the order of the help. The draft's date is in
 * `draftTimes/draftDay.ts`, the playoffs' weeks and teams are in `playoffPlan.ts`. This table isn't
 * part of `settings.ts`, so that the home screen needn't load it.
 */
export const RULES = { ...LEAGUE_ROWS, ...DRAFT_ROWS, ...SEASON_ROWS, ...PLAYOFF_ROWS }

export type RuleName = keyof typeof RULES
export type RuleValues = {
  readonly [Name in keyof typeof RULES]: ReturnType<(typeof RULES)[Name]['read']>
}

/** Rules for only one draft format. Editors save them together with the format. */
export const RULES_OF_FORMAT = {
  auction: [
    'auctionBudget',
    'auctionNominationTime',
    'auctionBidInitialTime',
    'auctionBidResetTime',
  ],
  standard: ['draftOrderType', 'draftPickTime'],
} as const satisfies Readonly<Record<string, readonly RuleName[]>>

export const RULE_NAMES = Object.keys(RULES) as readonly RuleName[]

export const ruleOf = (name: RuleName): Rule => RULES[name]

export const titleInTools = (name: RuleName) => {
  const { title, titleInTools = title } = ruleOf(name)
  return titleInTools
}

/** The league's values of these rules. */
export const readRules = <Name extends RuleName>(
  names: readonly Name[],
  ...league: Parameters<Rule['read']>
) =>
  // `Object.fromEntries` loses the type of each value.
  Object.fromEntries(names.map((name) => [name, ruleOf(name).read(...league)])) as Pick<
    RuleValues,
    Name
  >
