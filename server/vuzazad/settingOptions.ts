/*
 * Builds the table of choices for league settings: for each setting id, a title, a map from stored
 * value to shown label, and a default. Small helpers write the repetitive maps, `ROWS` holds the
 * settings as compact tuples, and the export expands each tuple into an object once, when the
 * module loads. A default given in a row wins over the one in `DEFAULT_SETTINGS`.
 */
import { DEFAULT_SETTINGS } from '../leagues/settings'

/**
 * Maps a stored value to its label. The keys are strings even where a literal writes a number.
 * Integer-like keys are enumerated first, in ascending order, whatever order they are written in.
 */
type Options = Readonly<Record<string, string>>

/**
 * The stored values are the strings '0' and '1', not booleans.
 */
const SWITCH = { 0: 'No', 1: 'Yes' }

/**
 * The key is the bare count and the label takes an "s" unless the count is exactly 1: `counted([0,
 * 1, 2], 'day')` gives 0: '0 days', 1: '1 day', 2: '2 days'. With `none`, the empty string becomes
 * a further choice; without it the spread adds nothing.
 */
const counted = (counts: readonly number[], one: string, none?: string): Options => ({
  ...(none && { '': none }),
  ...Object.fromEntries(counts.map((count) => [count, `${count} ${one}${count === 1 ? '' : 's'}`])),
})

/**
 * Labels stay in seconds, so 120 reads "120 seconds".
 */
const seconds = (...counts: number[]) => counted(counts, 'second')
const days = (...counts: number[]) => counted(counts, 'day')

/** First week, last week and number of teams of the playoffs that can be chosen. */
const playoffPlans = (plans: readonly (readonly [first: number, last: number, teams: number])[]) =>
  Object.fromEntries([
    ['--', 'No Playoffs'],
    ...plans.map(([first, last, teams]) => [
      `${first}-${last}-${teams}`,
      `Weeks ${first} to ${last}, ${teams} teams`,
    ]),
  ])

/**
 * Leave `initial` out to take the default from `DEFAULT_SETTINGS`.
 */
type Row = readonly [title: string, options: Options, initial?: string]

/**
 * The key is used to look up the default, so a row without its own `initial` needs the same key in
 * `DEFAULT_SETTINGS`. An `initial` has to equal one of the row's option keys: '16-17-4' is the key
 * that `playoffPlans` makes from `[16, 17, 4]`.
 */
const ROWS: Readonly<Record<string, Row>> = {
  auctionBidInitialTime: ['First Bid Clock', seconds(10, 20, 30)],
  auctionBidResetTime: ['Bid Clock After a Bid', seconds(5, 10, 15)],
  auctionBudget: ['Salary Cap', { 100: '$100', 200: '$200', 300: '$300' }],
  auctionNominationTime: ['Nomination Clock', seconds(15, 30, 60)],
  draftFormat: ['Draft Format', { standard: 'Standard', auction: 'Salary Cap' }],
  draftOrderType: ['Draft Order', { snake: 'Snake', linear: 'Linear', custom: 'Custom' }],
  draftPickTime: ['Time per Pick', seconds(30, 60, 90, 120)],
  draftPickTrades: ['Draft Pick Trades', { none: 'Not Allowed', 'in-season': 'Allowed' }],
  draftType: ['Draft Type', { live: 'Live', auto: 'Automatic', offline: 'Offline' }],
  keeperLockType: ['Keepers Lock', { draft_date: 'At the Draft', other_date: 'On a Date' }],
  maxPlayerAddsSeason: ['Player Adds per Season', counted([10, 20, 30, 50], 'add', 'No Limit')],
  maxPlayerAddsWeek: ['Player Adds per Week', counted([1, 2, 3, 5], 'add', 'No Limit')],
  maxPlayerTradesSeason: ['Trades per Season', counted([0, 2, 5, 10], 'trade', 'No Limit')],
  maxTeams: ['Number of Teams', counted([4, 6, 8, 10, 12, 14, 16, 18, 20], 'team'), '10'],
  numKeeperPlayers: ['Keepers per Team', counted([0, 1, 2, 3, 4, 5], 'player')],
  numTradeReviewDays: ['Trade Review', days(0, 1, 2, 3)],
  numWaiverDays: ['Days on Waivers', days(0, 1, 2, 3)],
  playoffSegmentSize: [
    'Playoff Matchups',
    { one: 'One Week', two: 'Two Weeks', two_championship: 'Two-Week Championship' },
  ],
  playoffs: [
    'Playoffs',
    playoffPlans([
      [15, 16, 4],
      [16, 17, 4],
      [15, 17, 6],
      [15, 17, 8],
    ]),
    '16-17-4',
  ],
  playoffsTwo: ['Playoffs', playoffPlans([[14, 17, 4]])],
  playoffsTwoChampionship: ['Playoffs', playoffPlans([[15, 17, 4]])],
  postDraftWaivers: ['Waivers After the Draft', SWITCH],
  rosterLockType: [
    'Lineups Lock',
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
  tradeDeadlineDate: ['Trade Deadline', { '': 'No Deadline' }],
  tradeReviewType: [
    'Trades Are Reviewed By',
    { commish: 'Commissioner', league: 'League Vote', qor: 'League Office' },
  ],
  undroppableList: ['Undroppable Players', SWITCH],
  waiverBudget: ['Waiver Budget', { 50: '$50', 100: '$100', 200: '$200' }],
  waiverLock: ['Free Agents Lock', SWITCH],
  waiverType: [
    'Waiver Order',
    {
      standings: 'Reverse Standings',
      rolling: 'Rolling',
      'season budget': 'Season Budget',
      'week budget': 'Weekly Budget',
    },
  ],
  weeklyTiebreaker: ['Matchup Tiebreaker', { none: 'None', bench: 'Bench Points' }],
  weeklyTiesAllowed: ['Ties', SWITCH],
}

/** What a commissioner can choose from, by setting. */
export const SETTING_OPTIONS = Object.fromEntries(
  Object.entries(ROWS).map(([id, [title, options, initial]]) => [
    id,
    { id, title, options, default: initial ?? DEFAULT_SETTINGS[id] },
  ]),
)
