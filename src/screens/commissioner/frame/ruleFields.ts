import { getSettingChoices } from '@/domain/game/settingChoices'
import {
  type RULES,
  type RuleName,
  type RuleValues,
  ruleOf,
  titleInTools,
} from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import { doesExist, groupBy } from '@/util/values'
import type { EditorProps } from './ofLeague'
import type { Reason } from './refusal'
import type { Changes } from './useEditor'

type Catalogue = EditorProps['catalogue']

/** The name that the server expects for a rule in requests. */
type FieldName<Name extends RuleName> = (typeof RULES)[Name] extends {
  readonly sentAs: infer Sent extends string
}
  ? Sent
  : Name

const fieldOf = (name: RuleName) => ruleOf(name).sentAs ?? name

/** Numbers are held as strings, like the options of the catalogue. */
type Held<Value> = Value extends number ? string : Value

type HeldValues = { readonly [Name in keyof RuleValues]: Held<RuleValues[Name]> }

type Renamed = {
  [Name in RuleName]: FieldName<Name> extends Name ? never : Name
}[RuleName]

// Written in two parts, so that an editor's jump from a field finds its rule.
type RuleFields<Name extends RuleName> = Pick<HeldValues, Exclude<Name, Renamed>> & {
  readonly [One in Extract<Name, Renamed> as FieldName<One>]: HeldValues[One]
}

/** The initial values of an editor for these rules. */
export const readFields = <Name extends RuleName>(
  names: readonly Name[],
  settings: LeagueSettings,
  catalogue?: Catalogue,
) => {
  const fields = names.map((name) => {
    const value = ruleOf(name).read(settings, catalogue)
    return [fieldOf(name), typeof value === 'number' ? String(value) : value]
  })
  // The cast is safe, because each value was read by its own rule.
  return Object.fromEntries(fields) as RuleFields<Name>
}

/** Title and options for the control of a rule. */
export const offerFrom = (catalogue: Catalogue) => (name: RuleName) => ({
  options: getSettingChoices(catalogue?.[name]?.options),
  title: titleInTools(name),
})

type RuleGroups<Name extends RuleName> = {
  readonly [One in Name as (typeof RULES)[One]['group']]: object
}

type HoldsRules<Name extends RuleName> = {
  readonly [One in Name as FieldName<One>]: boolean | number | string
}

/** The user's changes to these rules, in the groups that the server expects. */
export const toGroups = <Name extends RuleName, Values extends HoldsRules<Name>>(
  names: readonly Name[],
  changes: Changes<Values>,
) => {
  const chosen = new Map<string, unknown>(Object.entries(changes))
  const entryOf = (name: RuleName) => {
    const field = fieldOf(name)
    const value = chosen.get(field)
    if (!doesExist(value)) return []
    return [[field, value === '' && ruleOf(name).hasNone ? null : value]]
  }
  const groups = [...groupBy<RuleName, string>(names, (name) => ruleOf(name).group)].map(
    ([group, rules]) => [group, Object.fromEntries(rules.flatMap(entryOf))],
  )
  // The cast is safe, because each rule was put into its own group.
  return Object.fromEntries(groups) as RuleGroups<Name>
}

/** The server's reasons against the value of a rule. */
export const reasonsAgainst = (name: RuleName, reasons: readonly Reason[]) => {
  const place = `/data/attributes/${ruleOf(name).group}/${fieldOf(name)}`
  return reasons.filter(({ pointer }) => pointer === place)
}
