/*
 * Checks a commissioner's edits and applies them to a league, all or none. `editSettings` sorts
 * out unknown names, and `judge` then works on new rules beside the league, collecting a refusal
 * for each wrong edit and throwing them as one error. After that `editSettings` lists the changes,
 * notes what has to outlast them, and lets `adapt` update matchups and lineups. The order counts:
 * these steps read the league as it was, so `Object.assign` comes last.
 */
import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import type { Season } from '../../season/types'
import { latestDraft, longestDraft } from '../drafts/draftTimes'
import { LeagueRuleError, type Refusal } from '../LeagueRuleError'
import { drawFixtures } from '../matchups'
import { replaceRosters } from '../rosters/lineupsAhead'
import { dropAbandoned } from '../turnout'
import type { ChangeName, League, SettingChange } from '../types'
import { EDITABLE_SETTINGS, type EditDesk, isEditable, type Rules } from './editors'
import type { RuleName } from './rules/ruleTable'
import { settingOptions } from './settingOptions'
import { lastKeeperDay, playoffPlanOf } from './settings'

/** Allowed values can still clash with other rules, or with the current week. */
const CLASHES: readonly {
  readonly id: RuleName
  readonly isClash: (rules: Rules, desk: EditDesk) => boolean
  readonly message: string | ((rules: Rules, desk: EditDesk) => string)
}[] = [
  {
    id: 'startWeek',
    isClash: ({ calendar }) => calendar.startWeek > calendar.regularSeasonEndWeek,
    message: 'Start the season before the playoffs.',
  },
  {
    id: 'playoffWeeksAndNumTeams',
    isClash: ({ calendar }, { league, season }) =>
      league.isDrafted && calendar.regularSeasonEndWeek < season.currentWeek(),
    message: 'The playoffs can’t start before next week.',
  },
  {
    id: 'playoffWeeksAndNumTeams',
    isClash: ({ calendar, maxTeams }) => calendar.playoffTeams > maxTeams,
    message: 'There can’t be more playoff teams than teams in the league.',
  },
  {
    id: 'draftDate',
    // No draft date counts as 0 and so doesn't clash. The slots come from the league because they
    // aren't part of `Rules`.
    isClash: (rules, { league, season }) =>
      !league.isDrafted &&
      (rules.draftAt ?? 0) >= latestDraft(season, { ...rules, slots: league.slots }),
    message: (rules, { league, options }) => {
      const hours = Math.ceil(longestDraft({ ...rules, slots: league.slots }) / HOUR)
      const aim = hours
        ? `Your draft can take ${hours} hours, and has to end before the first games.`
        : 'Draft before the first games.'
      const weeks = Object.keys(options.startWeek?.options ?? {}).map(Number)
      const canStartLater = weeks.some((week) => week > rules.calendar.startWeek)
      return `${aim} Choose an earlier draft date${canStartLater ? ' or a later start week' : ''}.`
    },
  },
]

/**
 * Leaves out unknown edits. If the playoff matchups get a new length, the playoff plan is checked
 * again, since each length has plans of its own.
 */
const completeEdits = (league: League, asked: ReadonlyMap<string, string>) => {
  const edits = new Map<ChangeName, string>()
  for (const [name, value] of asked) if (isEditable(name)) edits.set(name, value)
  if (edits.has('playoffSegmentSize') && !edits.has('playoffWeeksAndNumTeams')) {
    // Fills in the plan that the league has now, so that its editor runs and tests it against the
    // new length. A plan in the request itself goes first.
    edits.set('playoffWeeksAndNumTeams', playoffPlanOf(league).plan)
  }
  return edits
}

/** If the draft moves to an earlier day, the keepers' lock date moves with it. */
const lockKeepersInTime = (rules: Rules, { isDrafted }: League): Rules => {
  const { settings } = rules
  const lastDay = lastKeeperDay({ ...rules, isDrafted })
  // Days are ISO dates, so comparing strings compares days. An empty lock date is smaller than any
  // day and stays empty, and without a draft date there is no limit.
  if (!lastDay || settings.keeperLockDate <= lastDay) return rules
  return { ...rules, settings: { ...settings, keeperLockDate: lastDay } }
}

/** Returns the new rules, or throws all refusals together. */
const judge = (desk: EditDesk, unknown: readonly string[]): Rules => {
  const { edits, league } = desk
  const { calendar, draftAt, maxTeams, name, password, scoring, settings } = league
  let rules: Rules = { calendar, draftAt, maxTeams, name, password, scoring, settings }
  const refusals: Refusal[] = unknown.map((id) => ({
    id,
    message: `There is no setting "${id}".`,
  }))

  // Follows the order of `EDITABLE_SETTINGS`, not of the request: each editor gets the rules as
  // the earlier ones left them.
  for (const [id, { edit, until }] of EDITABLE_SETTINGS) {
    const value = edits.get(id)
    if (value === undefined) continue
    try {
      if (until.isOver(league)) throw new LeagueRuleError(id, until.message)
      rules = { ...rules, ...edit(rules, value, desk) }
    } catch (error) {
      // Refusals are gathered so that the commissioner sees all of them at once; other errors are
      // passed on unchanged.
      if (!(error instanceof LeagueRuleError)) throw error
      refusals.push({ id, message: error.message })
    }
  }
  rules = lockKeepersInTime(rules, league)
  if (refusals.length === 0) {
    // Clashes that the league already has don't count.
    const clashes = CLASHES.filter(({ isClash }) => isClash(rules, desk) && !isClash(league, desk))
    refusals.push(
      ...clashes.map(({ id, message }) => ({
        id,
        message: message instanceof Function ? message(rules, desk) : message,
      })),
    )
  }
  const [first, ...others] = refusals
  if (first) throw new LeagueRuleError(first.id, first.message, others)
  return rules
}

/** Adapts the league's matchups and lineups to new rules. */
const adapt = (season: Season, league: League, { calendar, maxTeams }: Rules) => {
  // Runs before `teams` is read, so that the steps below work with the teams it leaves.
  dropAbandoned(league, maxTeams)
  const { id, matchups, teams } = league
  // Compares the calendar by identity: an edit that changes it makes a new object, and untouched
  // rules still hold the league's own.
  if (calendar !== league.calendar || maxTeams !== league.maxTeams) {
    drawFixtures({ calendar, id, matchups, maxTeams, teams })
  }
  const lastWeek = league.calendar.endWeek
  for (const team of teams) {
    // With the last week moved from 17 to 16, the lineup of week 17 is deleted; moved from 16 to
    // 17, week 17 gets the lineup of week 16 if the league has drafted.
    for (const week of range(calendar.endWeek + 1, lastWeek)) delete team.rosters[week]
    const lineup = team.rosters[lastWeek] ?? {}
    const added = league.isDrafted ? range(lastWeek + 1, calendar.endWeek) : []
    const rosters = added.map((week) => [week, lineup] as const)
    replaceRosters(season, { ...league, calendar }, team, rosters)
  }
}

/** Applies all edits or none, and returns the changes. */
export const editSettings = (
  season: Season,
  league: League,
  asked: ReadonlyMap<string, string>,
): SettingChange[] => {
  const edits = completeEdits(league, asked)
  const unknown = [...asked.keys()].filter((name) => !isEditable(name))
  const rules = judge({ season, league, options: settingOptions(season, league), edits }, unknown)
  // Compares the words for the feed, not the edits, so setting what was there already gives no
  // change, nor does a rule without `read`, such as the password.
  const changes = [...EDITABLE_SETTINGS].flatMap(([setting, { read }]) => {
    const words = (held: Rules) => String(read?.(held) ?? '')
    const change = { setting, from: words(league), to: words(rules) }
    return change.from === change.to ? [] : [change]
  })
  // Seeds and results stay as they were when the playoffs began.
  if (league.phase === 'playoffs') league.rankedBy ??= league.settings
  if (rules.calendar.startWeek !== league.calendar.startWeek) league.isStartChosen = true
  adapt(season, league, rules)
  Object.assign(league, rules)
  return changes
}
