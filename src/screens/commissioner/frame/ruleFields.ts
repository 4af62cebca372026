import { getSettingChoices } from '@/domain/game/settingChoices'
import {
  type RULES,
  type RuleName,
  type RuleValue,
  ruleOf,
  titleInTools,
} from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import { doesExist, groupBy } from '@/util/values'
import type { EditorProps } from './ofLeague'
import type { Reason } from './refusal'
import type { Changes } from './useEditor'

type Catalogue = EditorProps['catalogue']

/** A field of the tools has the name under which the league takes its rule. */
type FieldName<Name extends RuleName> = (typeof RULES)[Name] extends {
  readonly sentAs: infer Sent extends string
}
  ? Sent
  : Name

const fieldOf = (name: RuleName) => ruleOf(name).sentAs ?? name

/** What the user chooses from the catalogue is held as it stands there, which is as a text. */
type Held<Value> = Value extends number ? string : Value

type RuleFields<Name extends RuleName> = {
  readonly [One in Name as FieldName<One>]: Held<RuleValue<One>>
}

/** What an editor of these rules begins with. */
export const readFields = <Name extends RuleName>(
  names: readonly Name[],
  settings: LeagueSettings,
  catalogue?: Catalogue,
) => {
  const fields = names.map((name) => {
    const value = ruleOf(name).read(settings, catalogue)
    return [fieldOf(name), typeof value === 'number' ? String(value) : value]
  })
  // Each value is what its own row of the table reads.
  return Object.fromEntries(fields) as RuleFields<Name>
}

/** What the control of a rule says and offers. */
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

/** Of these rules those that the user has chosen, in the groups in which the league takes them. */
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
  // Each rule has just been put into the group of its own row.
  return Object.fromEntries(groups) as RuleGroups<Name>
}

/** What the league has against the user's choice for a rule. */
export const reasonsAgainst = (name: RuleName, reasons: readonly Reason[]) => {
  const place = `/data/attributes/${ruleOf(name).group}/${fieldOf(name)}`
  return reasons.filter(({ pointer }) => pointer === place)
}
