import { isRecord } from '@/util/values'
import { RULE_NAMES, RULES, type RuleName } from '../leagues/settings/rules/ruleTable'
import { playoffPlanOf } from '../leagues/settings/settings'
import type { League } from '../leagues/types'

/** Field of a version-3 request, such as "draftSettings.draftType" → its rule. */
const FIELDS = new Map(
  RULE_NAMES.flatMap((rule) => {
    const { group, isTyped, sentAs = rule, title, titleInTools } = RULES[rule]
    const titleInRefusals = isTyped ? titleInTools : (titleInTools ?? title)
    return group ? [[`${group}.${sentAs}`, { isTyped, rule, title: titleInRefusals }]] : []
  }),
)

/** What a refusal says about a setting: where it is in the request, and its title. */
export interface Place {
  /** Empty if the app has no text field for the setting. */
  readonly pointer: string
  readonly title?: string | undefined
}

/** Settings that other fields of the request can change. */
const IMPLIED = (['draftDate', 'playoffWeeksAndNumTeams'] as const).map(
  (rule) => [rule, { pointer: '', title: RULES[rule].title }] as const,
)

const PLAYOFF_FIELDS = ['playoffStartWeek', 'playoffEndWeek', 'numPlayoffTeams']

const textOf = (value: unknown) => {
  if (typeof value === 'boolean') return value ? '1' : '0'
  return value === null || value === undefined ? '' : String(value)
}

/**
 * Joins the three playoff fields of version 3 (start week, end week and number of teams) into one
 * setting, such as "15-16-4".
 */
const playoffPlan = (league: League, schedule: Readonly<Record<string, unknown>>) => {
  const held = playoffPlanOf(league).plan.split('-')
  const parts = PLAYOFF_FIELDS.map((name, index) => textOf(schedule[name] ?? held[index]))
  return Number(parts.at(-1)) > 0 ? parts.join('-') : ''
}

/** The name of a rule, or the path of an unknown field, which the league then refuses. */
type SettingName = RuleName | `${string}.${string}`

/** The settings in a request, and their places there. */
export const readSettingGroups = (
  league: League,
  attributes: Readonly<Record<string, unknown>>,
) => {
  const edits = new Map<SettingName, string>()
  const places = new Map<SettingName, Place>(IMPLIED)
  for (const [group, sent] of Object.entries(attributes)) {
    for (const [name, value] of Object.entries(isRecord(sent) ? sent : {})) {
      if (group === 'scheduleSettings' && PLAYOFF_FIELDS.includes(name)) continue
      const path = `${group}.${name}` as const
      const { isTyped, rule = path, title } = FIELDS.get(path) ?? {}
      edits.set(rule, textOf(value))
      places.set(rule, { pointer: isTyped ? `/data/attributes/${group}/${name}` : '', title })
    }
  }
  const { scheduleSettings } = attributes
  if (isRecord(scheduleSettings) && PLAYOFF_FIELDS.some((name) => name in scheduleSettings)) {
    edits.set('playoffWeeksAndNumTeams', playoffPlan(league, scheduleSettings))
  }
  // Each draft type has dates of its own, so a new type deletes the old date.
  const draftType = edits.get('draftType')
  const isNewType = draftType !== undefined && draftType !== league.settings.draftType
  if (isNewType && !edits.has('draftDate') && !edits.has('draftDateAndTime')) {
    edits.set('draftDate', '')
  }
  return { edits, places }
}
