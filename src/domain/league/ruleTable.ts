import type { GameState } from '@/domain/game/gameSlice'
import { choice, choiceOfGame, choiceOrNone, count, yesOrNo } from './ruleReaders'
import type { LeagueSettings } from './types'

/** The parts of a request that changes a league's settings. */
export type SettingGroup =
  | 'basicSettings'
  | 'draftSettings'
  | 'rosterSettings'
  | 'scheduleSettings'
  | 'scoringSettings'
  | 'tradeSettings'

/** Rules that decide whether others have an effect. Some have another type in editors. */
interface Deciding {
  readonly draftFormat: string
  readonly keeperLockType: string
  readonly numKeeperPlayers: number
  readonly numWaiverDays: number | string
  readonly tradeReviewType: string
  readonly waiverType: string
  readonly weeklyTiesAllowed: boolean | number
}

type Having<Name extends keyof Deciding> = Pick<Deciding, Name>

interface Rule<Value = boolean | number | string> {
  readonly title: string
  /** Title in the commissioner's tools; default: `title`. */
  readonly titleInTools?: string
  /** Returns the league's value, or the default if it has none. */
  readonly read: (settings: Partial<LeagueSettings>, catalogue?: GameState['settings']) => Value
  readonly unset: Value
  /** Whether the rule can be off. If it is, requests send null. */
  readonly hasNone?: boolean
  /** Part of the request that has the rule. */
  readonly group: SettingGroup
  /** Name in requests; default: the rule's name. */
  readonly sentAs?: string
  /** Whether the rule has an effect; default: always. */
  readonly counts?: (rules: Deciding) => boolean
}

const isStandardDraft = ({ draftFormat }: Having<'draftFormat'>) => draftFormat === 'standard'
const isAuction = ({ draftFormat }: Having<'draftFormat'>) => draftFormat === 'auction'
/** Whether keepers lock on a date of their own instead of at the draft. */
export const hasLockDay = ({ keeperLockType }: Having<'keeperLockType'>) =>
  keeperLockType === 'other_date'
const hasKeepers = ({ numKeeperPlayers }: Having<'numKeeperPlayers'>) => numKeeperPlayers > 0
const hasWaivers = ({ numWaiverDays }: Having<'numWaiverDays'>) => Number(numWaiverDays) > 0

/**
 * Rules that a commissioner can change, named as in the game's catalogue. The draft's date is
 * in `draftTimes/draftDay.ts`, the playoffs' weeks and teams are in `playoffPlan.ts`. This table
 * isn't part of `settings.ts`, so that the home screen needn't load it.
 */
export const RULES = {
  // The league
  startWeek: {
    title: 'Start Week',
    titleInTools: 'League Start',
    ...count('startWeek', 1),
    group: 'scheduleSettings',
  },
  autoActivate: {
    title: 'Auto-Activate next year',
    titleInTools: 'Auto-Activate Next year',
    ...yesOrNo('isAutoActivate'),
    group: 'basicSettings',
    sentAs: 'isAutoActivate',
  },
  viewable: {
    title: 'Viewable by public',
    ...yesOrNo('viewable'),
    group: 'basicSettings',
    sentAs: 'isViewable',
  },
  maxTeams: { title: 'Teams', ...count('maxTeams', 12), group: 'basicSettings' },

  // The draft
  draftType: { title: 'Draft Type', ...choice('draftType', 'live'), group: 'draftSettings' },
  draftFormat: {
    title: 'Draft Format',
    ...choice('draftFormat', 'standard'),
    group: 'draftSettings',
  },
  draftOrderType: {
    title: 'Draft Order',
    ...choiceOfGame('draftOrderType', 'snake'),
    group: 'draftSettings',
    counts: isStandardDraft,
  },
  draftPickTime: {
    title: 'Time Per Pick',
    ...choiceOfGame('draftPickTime', '90'),
    group: 'draftSettings',
    counts: isStandardDraft,
  },
  auctionBudget: {
    title: 'Budget',
    ...choiceOfGame('auctionBudget', '200'),
    group: 'draftSettings',
    counts: isAuction,
  },
  auctionNominationTime: {
    title: 'Nomination Time Limit (sec)',
    titleInTools: 'Nomination Time Limit (Seconds)',
    ...choiceOfGame('auctionNominationTime', '45'),
    group: 'draftSettings',
    counts: isAuction,
  },
  auctionBidInitialTime: {
    title: 'Offer Time (sec)',
    titleInTools: 'Offer Time (Seconds)',
    ...choiceOfGame('auctionBidInitialTime', '45'),
    group: 'draftSettings',
    counts: isAuction,
  },
  auctionBidResetTime: {
    title: 'Offer Reset Time (sec)',
    titleInTools: 'Offer Reset Time (Seconds)',
    ...choiceOfGame('auctionBidResetTime', '10'),
    group: 'draftSettings',
    counts: isAuction,
  },

  // Lineups and keepers
  rosterLockType: {
    title: 'Roster Lock Type',
    ...choice('rosterLockType', 'game_time'),
    group: 'rosterSettings',
  },
  numKeeperPlayers: {
    title: 'Keepers',
    titleInTools: 'Keepers Per Team',
    ...count('numKeeperPlayers', 0),
    group: 'draftSettings',
  },
  keeperLockType: {
    title: 'Keeper Lock Type',
    titleInTools: 'Keeper Lock Date',
    ...choice('keeperLockType', 'draft_date'),
    group: 'draftSettings',
    counts: hasKeepers,
  },
  keeperLockDate: {
    title: 'Keeper Lock Date',
    titleInTools: 'Other Date',
    ...choice('keeperLockDate', ''),
    group: 'draftSettings',
    counts: (rules: Having<'keeperLockType' | 'numKeeperPlayers'>) =>
      hasKeepers(rules) && hasLockDay(rules),
  },
  draftPickTrades: {
    title: 'Allow Draft Pick Trades',
    ...choice('draftPickTrades', 'no'),
    group: 'draftSettings',
    counts: hasKeepers,
  },

  // Ties
  standingsTiebreaker: {
    title: 'Standings Tiebreaker',
    ...choiceOfGame('standingsTiebreaker', 'head_to_head'),
    group: 'scoringSettings',
  },
  weeklyTiesAllowed: {
    title: 'Allow Matchup Ties',
    ...yesOrNo('isWeeklyTiesAllowed'),
    group: 'scoringSettings',
    sentAs: 'isWeeklyTiesAllowed',
  },
  weeklyTiebreaker: {
    title: 'Matchup Tiebreaker',
    ...choiceOfGame('weeklyTiebreaker', 'bench'),
    group: 'scoringSettings',
    counts: ({ weeklyTiesAllowed }: Having<'weeklyTiesAllowed'>) => !weeklyTiesAllowed,
  },

  // Waivers, adds and drops
  postDraftWaivers: {
    title: 'Post Draft Players',
    titleInTools: 'Post-Draft Players',
    ...yesOrNo('postDraftWaivers'),
    group: 'rosterSettings',
    sentAs: 'usePostDraftWaivers',
  },
  numWaiverDays: { title: 'Waiver Period', ...count('numWaiverDays', 0), group: 'rosterSettings' },
  waiverType: {
    title: 'Waiver Type',
    ...choice('waiverType', 'standings'),
    group: 'rosterSettings',
    counts: hasWaivers,
  },
  waiverBudget: {
    title: 'Waiver Budget',
    titleInTools: 'Seasonal Budget',
    ...choice('waiverBudget', '100'),
    group: 'rosterSettings',
    counts: (rules: Having<'numWaiverDays' | 'waiverType'>) =>
      hasWaivers(rules) && rules.waiverType === 'season budget',
  },
  waiverLock: {
    title: 'Free Agent Lock Type',
    titleInTools: 'Lock Free Agents on Gametime',
    ...yesOrNo('isWaiverLock'),
    group: 'rosterSettings',
    sentAs: 'useWaiverLock',
  },
  maxPlayerAddsWeek: {
    title: 'Max Adds per Week',
    titleInTools: 'Max Adds Per Week',
    ...choiceOrNone('maxPlayerAddsWeek'),
    group: 'rosterSettings',
  },
  maxPlayerAddsSeason: {
    title: 'Max Adds per Season',
    titleInTools: 'Max Adds Per Season',
    ...choiceOrNone('maxPlayerAddsSeason'),
    group: 'rosterSettings',
  },
  undroppableList: {
    title: 'Undroppable List',
    titleInTools: 'Top Players Undroppable',
    ...yesOrNo('undroppableList'),
    group: 'rosterSettings',
    sentAs: 'useUndroppableList',
  },

  // Trades
  tradeReviewType: {
    title: 'Trade Review Type',
    ...choiceOrNone('tradeReviewType'),
    group: 'tradeSettings',
  },
  numTradeReviewDays: {
    title: 'Trade Reject Time',
    ...count('numTradeReviewDays', 2),
    group: 'tradeSettings',
    counts: ({ tradeReviewType }: Having<'tradeReviewType'>) => tradeReviewType !== '',
  },
  tradeDeadlineDate: {
    title: 'Trade Deadline',
    ...choiceOrNone('tradeDeadlineDate'),
    group: 'tradeSettings',
  },
  maxPlayerTradesSeason: {
    title: 'Max Trades per Season',
    titleInTools: 'Max Trades Per Season',
    ...choiceOrNone('maxPlayerTradesSeason'),
    group: 'tradeSettings',
  },

  // Playoffs
  playoffSegmentSize: {
    title: 'Weeks Per Playoff Matchup',
    ...choice('playoffSegmentSize', 'one'),
    group: 'scheduleSettings',
  },
} as const satisfies Readonly<Record<string, Rule>>

export type RuleName = keyof typeof RULES
export type RuleValue<Name extends RuleName> = ReturnType<(typeof RULES)[Name]['read']>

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
  Object.fromEntries(names.map((name) => [name, ruleOf(name).read(...league)])) as {
    readonly [One in Name]: RuleValue<One>
  }
