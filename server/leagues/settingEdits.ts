/*
 * Applies a commissioner's edits to a league, all together or not at all. `editSettings` has
 * `judge` build new rules beside the league, which stays untouched while the edits are checked one
 * by one and then against each other. If nothing was thrown, it lists the changes, lets `adapt`
 * update fixtures, rosters and budgets, and copies the rules into the league. `adapt` compares the
 * old league with the new rules, so it has to run before that copy.
 */
import { range } from '@/util/values'
import type { Season } from '../season/types'
import { EDITABLE_SETTINGS, type EditDesk, type Rules } from './editableSettings'
import { LeagueRuleError, type Refusal } from './LeagueRuleError'
import { drawFixtures } from './matchups'
import { settingOptions } from './settingOptions'
import { playoffPlanOf } from './settings'
import type { League, SettingChange } from './types'

/** What no single value can tell: whether they go together. */
const CLASHES: readonly {
  readonly id: string
  readonly isClash: (rules: Rules, desk: EditDesk) => boolean
  readonly message: string
}[] = [
  {
    id: 'startWeek',
    isClash: ({ calendar }) => calendar.startWeek > calendar.regularSeasonEndWeek,
    message: 'The season has to begin before the playoffs.',
  },
  {
    id: 'playoffWeeksAndNumTeams',
    // In week 10 a regular season that ends with week 10 is fine, while one that ends with week 9
    // would put the playoffs into a week that has already come.
    isClash: ({ calendar }, { league, season }) =>
      league.isDrafted && calendar.regularSeasonEndWeek < season.currentWeek(),
    message: 'The playoffs can begin next week at the earliest.',
  },
  {
    id: 'playoffWeeksAndNumTeams',
    isClash: ({ calendar, maxTeams }) => calendar.playoffTeams > maxTeams,
    message: 'More teams would be in the playoffs than in the league.',
  },
  {
    id: 'draftDate',
    // A draft without a date counts as 0, long before the kickoff, so it doesn't clash.
    isClash: ({ calendar, draftAt }, { league, season }) =>
      !league.isDrafted && (draftAt ?? 0) >= season.week(calendar.startWeek).firstKickoff,
    message:
      'The draft has to be before the first games. Choose a later start week or another day.',
  },
]

/** The weeks of the playoffs have to suit a new length of their matchups. */
const withPlayoffPlan = (league: League, edits: ReadonlyMap<string, string>) =>
  edits.has('playoffSegmentSize') && !edits.has('playoffWeeksAndNumTeams')
    ? new Map([...edits, ['playoffWeeksAndNumTeams', playoffPlanOf(league).plan]])
    : edits

/** The new rules; throws everything that is wrong with the edits at once. */
const judge = (desk: EditDesk): Rules => {
  const { edits, league } = desk
  const { calendar, draftAt, maxTeams, name, password, scoring, settings } = league
  let rules: Rules = { calendar, draftAt, maxTeams, name, password, scoring, settings }
  const refusals: Refusal[] = [...edits.keys()]
    .filter((id) => !EDITABLE_SETTINGS.has(id))
    .map((id) => ({ id, message: `There is no setting "${id}".` }))

  // Goes by the order of the catalogue, not of the request, because an edit sees the rules as
  // earlier edits left them.
  for (const [id, { edit, until }] of EDITABLE_SETTINGS) {
    const value = edits.get(id)
    if (value === undefined) continue
    try {
      if (until.isOver(league)) throw new LeagueRuleError(id, until.message)
      rules = { ...rules, ...edit(rules, value, desk) }
    } catch (error) {
      if (!(error instanceof LeagueRuleError)) throw error
      refusals.push({ id, message: error.message })
    }
  }
  // Rules that lack a refused edit could clash just because of that gap, so the combinations wait
  // until each edit was accepted.
  if (refusals.length === 0) {
    // What doesn't go together already is no fault of these edits.
    const clashes = CLASHES.filter(({ isClash }) => isClash(rules, desk) && !isClash(league, desk))
    refusals.push(...clashes.map(({ id, message }) => ({ id, message })))
  }
  const [first, ...others] = refusals
  if (first) throw new LeagueRuleError(first.id, first.message, others)
  return rules
}

/** What follows from new rules for those who play by them. */
const adapt = (league: League, { calendar, maxTeams, settings }: Rules) => {
  const { id, matchups, teams } = league
  // Compares objects, not their contents: `judge` starts with the league's own calendar, so it is
  // the same object unless an edit replaced it.
  if (calendar !== league.calendar || maxTeams !== league.maxTeams) {
    drawFixtures({ calendar, id, matchups, maxTeams, teams })
  }
  const lastWeek = league.calendar.endWeek
  // From 100 to 200 a team with 30 left gets 130; from 200 to 100 a team with 60 left ends at 0,
  // not at -40.
  const raise = Number(settings.waiverBudget) - Number(league.settings.waiverBudget)
  for (const team of teams) {
    const weeks = league.isDrafted ? range(lastWeek + 1, calendar.endWeek) : []
    // Each added week gets its own copy, so a later move in one week doesn't change the others.
    for (const week of weeks) team.rosters[week] = { ...team.rosters[lastWeek] }
    team.waiverBudget = Math.max(0, team.waiverBudget + raise)
  }
}

/** Changes all that was asked for or nothing, and tells what is different now. */
export const editSettings = (
  season: Season,
  league: League,
  asked: ReadonlyMap<string, string>,
): SettingChange[] => {
  const edits = withPlayoffPlan(league, asked)
  const rules = judge({ season, league, options: settingOptions(season, league), edits })
  const changes = [...EDITABLE_SETTINGS].flatMap(([setting, { read }]) => {
    const words = (held: Rules) => String(read?.(held) ?? '')
    const change = { setting, from: words(league), to: words(rules) }
    return change.from === change.to ? [] : [change]
  })
  adapt(league, rules)
  Object.assign(league, rules)
  return changes
}
