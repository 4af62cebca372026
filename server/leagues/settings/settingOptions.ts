import type { Season } from '../../season/types'
import { STATS } from '../stats'
import type { League, SettingChange } from '../types'
import { type Options, playoffPlanLabel, shortDay } from './rules/options'
import { isRule, RULE_NAMES, RULES, type RuleName } from './rules/ruleTable'
import { playoffPlanOf } from './settings'

export interface SettingOption {
  readonly id: RuleName
  readonly title: string | undefined
  readonly options: Options
  readonly default: string | undefined
}

export type SettingOptions = Readonly<Partial<Record<RuleName, SettingOption>>>

/** The league's playoff plan as an option. A league with a short season has a plan of its own. */
const ownPlan = (league: League): Readonly<Partial<Record<RuleName, Options>>> => {
  const { plan, setting } = playoffPlanOf(league)
  return plan ? { [setting]: { [plan]: playoffPlanLabel(plan) } } : {}
}

const inSeason = <Value>(value: Value | ((season: Season) => Value), season: Season) =>
  value instanceof Function ? value(season) : value

/** The options that commissioners can choose. With `league`, they include its playoff plan. */
export const settingOptions = (season: Season, league?: League): SettingOptions => {
  const ownPlans = league ? ownPlan(league) : {}
  return Object.fromEntries(
    RULE_NAMES.flatMap((id) => {
      const { initial, options, suggested = initial, title } = RULES[id]
      if (!options) return []
      const offered = { ...inSeason(options, season), ...ownPlans[id] }
      return [[id, { id, title, options: offered, default: inSeason(suggested, season) }]]
    }),
  )
}

export const titleOfRule = (setting: string) => (isRule(setting) ? RULES[setting].title : undefined)

const titleOf = (setting: string) =>
  titleOfRule(setting) ?? STATS.find(({ id }) => setting === `stat_${id}`)?.name ?? setting

/** Writes a typed number like the options of its rule, such as "$150". */
const likeOptions = (value: string, options: Options = {}) => {
  const like = Object.entries(options).find(([option, label]) => option && label.includes(option))
  return like && /^\d+$/.test(value) ? like[1].replace(like[0], value) : value
}

/** Options that don't depend on the date. */
const fixedOptionsOf = (setting: string) => {
  const name = setting === 'playoffWeeksAndNumTeams' ? 'playoffs' : setting
  const options = isRule(name) ? RULES[name].options : undefined
  return options instanceof Function ? undefined : options
}

/** A change with the labels that the app shows for the values. */
export const changeInWords = ({ from, setting, to }: SettingChange) => {
  const options = fixedOptionsOf(setting)
  const word = (value: string) => {
    if (options?.[value] !== undefined) return options[value]
    if (/^\d{4}-\d\d-\d\d$/.test(value)) return shortDay.format(Date.parse(value))
    return /^\d+-\d+-\d+$/.test(value) ? playoffPlanLabel(value) : likeOptions(value, options)
  }
  return { title: titleOf(setting), from: word(from), to: word(to) }
}
