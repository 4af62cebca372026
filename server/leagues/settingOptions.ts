/*
 * Builds the catalogue of settings with the choices, titles and defaults that a commissioner sees,
 * and puts recorded changes into the same words. `ROWS` holds what is the same for every league;
 * `settingOptions` adds what depends on the season's weeks and on the league's own playoffs.
 * `changeInWords` needs no season: it looks a value up in `ROWS` and otherwise goes by the value's
 * form. Choices are keyed by strings, and an empty string stands for having none, such as no limit
 * or no deadline.
 */
import { DAY } from '@/util/durations'
import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import type { Season } from '../season/types'
import { DEFAULT_SETTINGS, playoffPlanOf } from './settings'
import { STATS } from './stats'
import type { League, SettingChange } from './types'

type Options = Readonly<Record<string, string>>

const SWITCH = { 0: 'No', 1: 'Yes' }

/**
 * For 1 and 2 and the word 'add' the labels are '1 add' and '2 adds'. The entry for `none` is
 * listed after the counts although it is written first, since JavaScript puts keys that are whole
 * numbers ahead of others.
 */
const counted = (counts: readonly number[], one: string, none?: string): Options => ({
  ...(none && { '': none }),
  ...Object.fromEntries(counts.map((count) => [count, `${count} ${one}${count === 1 ? '' : 's'}`])),
})

const seconds = (...counts: number[]) => counted(counts, 'second')
const days = (...counts: number[]) => counted(counts, 'day')

/** First week, last week and number of teams: "15-16-4". */
const planLabel = (plan: string) => {
  const [first, last, teams] = plan.split('-')
  return `Weeks ${first} to ${last}, ${teams} teams`
}

const playoffPlans = (...plans: string[]): Options => ({
  '': 'No Playoffs',
  ...Object.fromEntries(plans.map((plan) => [plan, planLabel(plan)])),
})

/**
 * `initial` is for settings that `DEFAULT_SETTINGS` doesn't have, such as `maxTeams`, or whose
 * default there isn't among the options: `playoffsTwo` is '--' there, but '' here.
 */
type Row = readonly [title: string, options: Options, initial?: string]

const ROWS: Readonly<Record<string, Row>> = {
  auctionBidInitialTime: ['Offer Time (sec)', seconds(10, 20, 30, 45)],
  auctionBidResetTime: ['Offer Reset Time (sec)', seconds(5, 10, 15)],
  auctionBudget: ['Budget', { 100: '$100', 200: '$200', 300: '$300' }],
  auctionNominationTime: ['Nomination Time Limit (sec)', seconds(15, 30, 45, 60)],
  draftFormat: ['Draft Format', { standard: 'Standard', auction: 'Salary Cap' }],
  draftOrderType: ['Draft Order', { snake: 'Snake', linear: 'Linear', custom: 'Random' }],
  draftPickTime: ['Time Per Pick', seconds(30, 60, 90, 120)],
  draftPickTrades: ['Allow Draft Pick Trades', { no: 'Not Allowed', 'in-season': 'Allowed' }],
  draftType: ['Draft Type', { live: 'Live Online', auto: 'Autopick', offline: 'Offline' }],
  keeperLockType: ['Keeper Lock Type', { draft_date: 'At the Draft', other_date: 'On a Date' }],
  maxPlayerAddsSeason: ['Max Adds per Season', counted([10, 20, 30, 50], 'add', 'No Limit')],
  maxPlayerAddsWeek: ['Max Adds per Week', counted([1, 2, 3, 5], 'add', 'No Limit')],
  maxPlayerTradesSeason: ['Max Trades per Season', counted([0, 2, 5, 10], 'trade', 'No Limit')],
  maxTeams: ['Teams', counted([4, 6, 8, 10, 12, 14, 16, 18, 20], 'team'), '10'],
  numKeeperPlayers: ['Keepers', counted([0, 1, 2, 3, 4, 5], 'player')],
  numTradeReviewDays: ['Trade Reject Time', days(1, 2, 3)],
  numWaiverDays: ['Waiver Period', days(0, 1, 2, 3)],
  playoffSegmentSize: [
    'Weeks Per Playoff Matchup',
    { one: 'One Week', two: 'Two Weeks', two_championship: 'Two-Week Championship' },
  ],
  playoffs: ['Playoffs', playoffPlans('15-16-4', '16-17-4', '15-17-6', '15-17-8'), '16-17-4'],
  playoffsTwo: ['Playoffs', playoffPlans('14-17-4'), ''],
  playoffsTwoChampionship: ['Playoffs', playoffPlans('15-17-4'), ''],
  postDraftWaivers: ['Post Draft Players', { 0: 'Free Agents', 1: 'Follow Waiver Rules' }],
  rosterLockType: [
    'Roster Lock Type',
    { game_time: 'At Each Kickoff', first_game: 'At the First Game' },
  ],
  standingsTiebreaker: [
    'Standings Tiebreaker',
    {
      points_for: 'Points For',
      head_to_head: 'Head to Head Record',
      division_record: 'Division Record',
      points_against: 'Points Against',
    },
  ],
  tradeReviewType: [
    'Trade Review Type',
    { '': 'No Review', commish: 'Commissioner Veto', league: 'League Votes' },
  ],
  undroppableList: ['Undroppable List', SWITCH],
  waiverBudget: ['Waiver Budget', { 50: '$50', 100: '$100', 200: '$200' }],
  waiverLock: ['Free Agent Lock Type', SWITCH],
  waiverType: [
    'Waiver Type',
    {
      standings: 'Resets to Inverse Standings',
      rolling: 'Move to Last After Claim',
      'season budget': 'Season Budget',
      'week budget': 'Weekly Budget',
    },
  ],
  weeklyTiebreaker: ['Matchup Tiebreaker', { bench: 'Bench Points' }],
  weeklyTiesAllowed: ['Allow Matchup Ties', SWITCH],
}

export interface SettingOption {
  readonly id: string
  readonly title: string
  readonly options: Options
  readonly default: unknown
}

/** No league begins later. */
export const LAST_WEEK_TO_START = 14
const DEADLINE_WEEKS = [9, 15] as const

/**
 * The values of the deadlines are cut from ISO strings, which are in UTC, so the labels have to
 * use UTC as well; in another time zone they could name the day before.
 */
const shortDay = new Intl.DateTimeFormat('en-US', {
  day: 'numeric',
  month: 'short',
  timeZone: 'UTC',
})

/** The last evening before the week's first game. */
const deadlines = (season: Season): Options =>
  Object.fromEntries(
    range(...DEADLINE_WEEKS).map((week) => {
      const day = new Date(season.week(week).startsAt + DAY)
      return [day.toISOString().slice(0, 10), `${shortDay.format(day)} (Week ${week})`]
    }),
  )

/** A league of a few weeks keeps playoffs that nobody else could use. */
const ownPlan = (league: League): Readonly<Record<string, Options>> => {
  // A league with playoffs in weeks 12 to 13 and 4 teams gets '12-13-4' as one more choice, under
  // whichever playoff setting suits the length of its matchups.
  const { plan, setting } = playoffPlanOf(league)
  return plan ? { [setting]: { [plan]: planLabel(plan) } } : {}
}

/** What commissioners can choose from, by setting; with a league, also what it has already. */
export const settingOptions = (
  season: Season,
  league?: League,
): Readonly<Record<string, SettingOption>> => {
  const ownPlans = league ? ownPlan(league) : {}
  // In week 5 the choices are weeks 6 to 14 and the default is 6. Once no week is left, the
  // default falls back to `LAST_WEEK`, with no choices to go with it.
  const weeks = range(season.currentWeek() + 1, LAST_WEEK_TO_START)
  const startWeeks = Object.fromEntries(weeks.map((week) => [week, `Week ${week}`]))
  const rows: Readonly<Record<string, Row>> = {
    ...ROWS,
    startWeek: ['Start Week', startWeeks, String(weeks[0] ?? LAST_WEEK)],
    tradeDeadlineDate: ['Trade Deadline', { '': 'No Deadline', ...deadlines(season) }],
  }
  // `initial` falls back to `DEFAULT_SETTINGS` only when the row has none; an empty string is
  // kept. The league's own plan comes last and adds nothing for other settings, where
  // `ownPlans[id]` is undefined.
  return Object.fromEntries(
    Object.entries(rows).map(([id, [title, options, initial = DEFAULT_SETTINGS[id]]]) => [
      id,
      { id, title, options: { ...options, ...ownPlans[id] }, default: initial },
    ]),
  )
}

/** What the catalogue has no choices for. */
const OTHER_TITLES: Readonly<Record<string, string>> = {
  autoActivate: 'Auto-Activate next year',
  divisions: 'Divisions',
  draftDate: 'Draft Date',
  draftDateAndTime: 'Draft Time',
  draftTime: 'Draft Time',
  fractionalPts: 'Fractional Points',
  keeperLmNote: 'Keeper Note',
  keeperLockDate: 'Keeper Lock Date',
  leagueName: 'League Name',
  membersInvite: 'Invitations by Members',
  negativePts: 'Negative Points',
  playoffWeeksAndNumTeams: 'Playoffs',
  startWeek: 'Start Week',
  tradeDeadlineDate: 'Trade Deadline',
  viewable: 'Viewable by public',
}

/**
 * `startWeek` and `tradeDeadlineDate` get their rows only with a season, so their titles come from
 * `OTHER_TITLES`.
 */
const TITLES = new Map([
  ...Object.entries(ROWS).map(([setting, [title]]) => [setting, title] as const),
  ...Object.entries(OTHER_TITLES),
])

/** What the app's form of all rules calls it. */
export const titleOfRule = (setting: string) => TITLES.get(setting)

const titleOf = (setting: string) =>
  titleOfRule(setting) ?? STATS.find(({ id }) => setting === `stat_${id}`)?.name ?? setting

/** What somebody has typed reads like the choices beside it: "$150". */
const likeChoices = (value: string, options: Options = {}) => {
  // For a waiver budget of '150' the first choice whose label contains its own value is 50 with
  // '$50', and replacing 50 by 150 there gives '$150'. An empty choice is skipped because every
  // label contains the empty string.
  const like = Object.entries(options).find(([choice, label]) => choice && label.includes(choice))
  return like && /^\d+$/.test(value) ? like[1].replace(like[0], value) : value
}

/** A change in the words in which the app offers the setting. */
export const changeInWords = ({ from, setting, to }: SettingChange) => {
  // The playoffs are edited under a name that has no row, so the row `playoffs` lends its words,
  // such as 'No Playoffs' for an empty plan.
  const [, options] = ROWS[setting === 'playoffWeeksAndNumTeams' ? 'playoffs' : setting] ?? []
  const word = (value: string) => {
    if (options?.[value] !== undefined) return options[value]
    // Has to come before the test for plans, since a date is also three numbers joined by hyphens.
    if (/^\d{4}-\d\d-\d\d$/.test(value)) return shortDay.format(Date.parse(value))
    return /^\d+-\d+-\d+$/.test(value) ? planLabel(value) : likeChoices(value, options)
  }
  return { title: titleOf(setting), from: word(from), to: word(to) }
}
