/*
 * Declares the draft and keeper rows that `ruleTable.ts` spreads into `RULES`. Each row spreads
 * the result of a reader such as `choice` or `count`, which has to supply `read` and `unset`:
 * `satisfies RuleRows` demands both, and no row writes them out. The predicates before the table
 * become the `counts` of rows that depend on another rule; a row without `counts` has an effect in
 * every league. `as const` keeps the keys and literal values, from which `RuleName` and
 * `RuleValues` are derived, so renaming a key changes those types too.
 */
import { choice, choiceOfGame, count } from '../ruleReaders'
import type { Having, RuleRows } from './rule'

/**
 * Used by `draftOrderType` and `draftPickTime`, the same two names that `RULES_OF_FORMAT.standard`
 * lists. The two places have to agree, or an editor would save a rule with a format in which it
 * has no effect.
 */
const isStandardDraft = ({ draftFormat }: Having<'draftFormat'>) => draftFormat === 'standard'
/**
 * Not the negation of `isStandardDraft`: for any format other than these two, both predicates are
 * false and neither group of rules counts.
 */
const isAuction = ({ draftFormat }: Having<'draftFormat'>) => draftFormat === 'auction'
/** Whether keepers lock on a date of their own instead of at the draft. */
export const hasLockDay = ({ keeperLockType }: Having<'keeperLockType'>) =>
  keeperLockType === 'other_date'
/**
 * With 0 keepers, the lock type, the lock date and draft pick trades have no effect; from 1 keeper
 * on they can.
 */
const hasKeepers = ({ numKeeperPlayers }: Having<'numKeeperPlayers'>) => numKeeperPlayers > 0

/**
 * A list with one paragraph, because help texts are lists. Commissioners and members get the same
 * array, so its wording has to suit both.
 */
const DRAFT_TYPES = [
  'In a live online draft, managers meet in the draft room and take turns picking players. With autopick, every team is drafted automatically on draft day, based on its manager’s rankings. In an offline draft, you draft outside the app, and the commissioner enters the teams afterward. (Default: Live Online)',
]
/**
 * Members get these two paragraphs as they are. Commissioners get them after an introduction of
 * their own, three paragraphs in all, so the text here shouldn't tell the reader to choose
 * anything.
 */
const DRAFT_FORMATS = [
  'In a standard draft, teams take turns picking one player per round.',
  'In a salary cap draft, managers take turns nominating players, and every team can bid on them. The highest bid wins the player and comes out of that team’s budget.',
]
// One paragraph for each order that a commissioner can choose.
const DRAFT_ORDERS = [
  'Linear: every round has the same order. The team that picks first in round one picks first in every round.',
  'Random: each round has a new random order.',
  'Snake: the order reverses every round. The team that picks last in round one picks first in round two. (Default: Snake)',
]

/** Rules about the draft, and about the players that teams keep from one season to the next. */
export const DRAFT_ROWS = {
  draftType: {
    title: 'Draft Type',
    ...choice('draftType', 'live'),
    group: 'draftSettings',
    listedAs: null,
    help: { topic: 'DRAFT', commissioner: DRAFT_TYPES, members: DRAFT_TYPES },
  },
  draftFormat: {
    title: 'Draft Format',
    ...choice('draftFormat', 'standard'),
    group: 'draftSettings',
    listedAs: null,
    help: {
      topic: 'DRAFT',
      commissioner: [
        'Choose how teams get their players and, in a salary cap draft, how much each team can spend. (Default: Standard)',
        ...DRAFT_FORMATS,
      ],
      members: DRAFT_FORMATS,
    },
  },
  draftOrderType: {
    title: 'Draft Order',
    ...choiceOfGame('draftOrderType', 'snake'),
    group: 'draftSettings',
    counts: isStandardDraft,
    listedAs: null,
    help: { topic: 'DRAFT', commissioner: DRAFT_ORDERS, members: DRAFT_ORDERS },
  },
  draftPickTime: {
    title: 'Time Per Pick',
    ...choiceOfGame('draftPickTime', '90'),
    group: 'draftSettings',
    counts: isStandardDraft,
    listedAs: null,
    help: {
      topic: 'DRAFT',
      commissioner: [
        'Set how long managers have for each pick in a live draft. When time runs out, they get the best player left in their rankings. (Default: 90 seconds)',
      ],
      members: [],
    },
  },
  auctionBudget: {
    title: 'Budget',
    ...choiceOfGame('auctionBudget', '200'),
    group: 'draftSettings',
    counts: isAuction,
    listedAs: null,
    help: 'not needed',
  },
  auctionNominationTime: {
    title: 'Nomination Time Limit (sec)',
    titleInTools: 'Nomination Time Limit (Seconds)',
    ...choiceOfGame('auctionNominationTime', '45'),
    group: 'draftSettings',
    counts: isAuction,
    listedAs: null,
    help: 'not needed',
  },
  auctionBidInitialTime: {
    title: 'Offer Time (sec)',
    titleInTools: 'Offer Time (Seconds)',
    ...choiceOfGame('auctionBidInitialTime', '45'),
    group: 'draftSettings',
    counts: isAuction,
    listedAs: null,
    help: 'not needed',
  },
  auctionBidResetTime: {
    title: 'Offer Reset Time (sec)',
    titleInTools: 'Offer Reset Time (Seconds)',
    ...choiceOfGame('auctionBidResetTime', '10'),
    group: 'draftSettings',
    counts: isAuction,
    listedAs: null,
    help: 'not needed',
  },

  numKeeperPlayers: {
    title: 'Keepers',
    titleInTools: 'Keepers Per Team',
    ...count('numKeeperPlayers', 0),
    group: 'draftSettings',
    listedAs: 'keeperSettings',
    help: {
      topic: 'KEEPERS',
      commissioner: [
        'Set how many players each team can keep for next season. Managers choose them on the website. (Default: 0 players)',
      ],
      members: [
        'How many players each team can keep for next season. You choose yours on the website. (Default: 0 players)',
      ],
    },
  },
  keeperLockType: {
    title: 'Keeper Lock Type',
    titleInTools: 'Keeper Lock Date',
    ...choice('keeperLockType', 'draft_date'),
    group: 'draftSettings',
    counts: hasKeepers,
    listedAs: 'keeperLockType',
    help: {
      topic: 'KEEPERS',
      commissioner: [
        'Let managers change their keepers until the draft, or until a date you set. (Default: At the Draft)',
      ],
      members: [
        'You can change your keepers until the draft, or until a date the commissioner sets. (Default: At the Draft)',
      ],
    },
  },
  keeperLockDate: {
    title: 'Keeper Lock Date',
    titleInTools: 'Other Date',
    ...choice('keeperLockDate', ''),
    group: 'draftSettings',
    // Both conditions are needed, because the lock type can still be 'other_date' when the league
    // has no keepers. With 2 keepers and 'other_date' the date counts; with 0 keepers and
    // 'other_date', or 2 keepers and 'draft_date', it doesn't.
    counts: (rules: Having<'keeperLockType' | 'numKeeperPlayers'>) =>
      hasKeepers(rules) && hasLockDay(rules),
    listedAs: 'keeperLockDate',
    help: 'not needed',
  },
  draftPickTrades: {
    title: 'Allow Draft Pick Trades',
    ...choice('draftPickTrades', 'no'),
    group: 'draftSettings',
    counts: hasKeepers,
    listedAs: 'allowDraftPickTrades',
    help: 'not needed',
  },
} as const satisfies RuleRows
