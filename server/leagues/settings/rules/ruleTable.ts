import { DRAFT_ROWS } from './draftRows'
import { LEAGUE_ROWS } from './leagueRows'
import { PLAYOFF_ROWS } from './playoffRows'
import type { Rule } from './rule'
import { SEASON_ROWS } from './seasonRows'

/**
 * All rules that a commissioner can change, except the points for each statistic. Edits are applied
 * in this order, so a rule comes after those that it depends on.
 */
const TABLE = { ...LEAGUE_ROWS, ...DRAFT_ROWS, ...SEASON_ROWS, ...PLAYOFF_ROWS }
type Table = typeof TABLE

export type RuleName = keyof Table

export type RuleWith<Field extends keyof Rule> = {
  [Name in RuleName]: Table[Name] extends Readonly<Record<Field, unknown>> ? Name : never
}[RuleName]

export const RULES: Readonly<Record<RuleName, Rule>> = TABLE

export const RULE_NAMES = Object.keys(TABLE) as readonly RuleName[]

export const isRule = (name: string): name is RuleName => Object.hasOwn(TABLE, name)

const initialValues = RULE_NAMES.flatMap((name) => {
  const { initial } = RULES[name]
  return initial === undefined ? [] : [[name, initial]]
})

export const INITIAL_VALUES: Readonly<Record<RuleWith<'initial'>, string>> =
  Object.fromEntries(initialValues)
