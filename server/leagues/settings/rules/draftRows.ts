import { players, seconds } from './options'
import type { RuleRows } from './rule'

/** Rules about the draft, and about the players that teams keep from one season to the next. */
export const DRAFT_ROWS = {
  draftType: {
    title: 'Draft Type',
    initial: 'live',
    options: { live: 'Live Online', auto: 'Autopick', offline: 'Offline' },
    editable: 'beforeDraft',
    group: 'draftSettings',
  },
  draftDate: { title: 'Draft Date', editable: 'beforeDraft', group: 'draftSettings' },
  // Requests call the draft's time `draftTime` or `draftDateAndTime`.
  draftTime: { title: 'Draft Time', editable: 'beforeDraft' },
  draftDateAndTime: {
    title: 'Draft Time',
    editable: 'beforeDraft',
    group: 'draftSettings',
    sentAs: 'draftDateTime',
  },
  draftFormat: {
    title: 'Draft Format',
    initial: 'standard',
    options: { standard: 'Standard', auction: 'Salary Cap' },
    editable: 'beforeDraft',
    group: 'draftSettings',
  },
  draftOrderType: {
    title: 'Draft Order',
    initial: 'snake',
    options: { snake: 'Snake', linear: 'Linear', custom: 'Random' },
    editable: 'beforeDraft',
    group: 'draftSettings',
  },
  draftPickTime: {
    title: 'Time Per Pick',
    initial: '90',
    options: seconds(30, 60, 90, 120),
    editable: 'beforeDraft',
    group: 'draftSettings',
  },
  auctionBudget: {
    title: 'Budget',
    initial: '200',
    options: { 100: '$100', 200: '$200', 300: '$300' },
    editable: 'beforeDraft',
    group: 'draftSettings',
    isTyped: true,
  },
  auctionNominationTime: {
    title: 'Nomination Time Limit (sec)',
    initial: '45',
    options: seconds(15, 30, 45, 60),
    range: [5, 300],
    editable: 'beforeDraft',
    group: 'draftSettings',
    isTyped: true,
  },
  auctionBidInitialTime: {
    title: 'Offer Time (sec)',
    initial: '45',
    options: seconds(10, 20, 30, 45),
    range: [5, 300],
    editable: 'beforeDraft',
    group: 'draftSettings',
    isTyped: true,
  },
  auctionBidResetTime: {
    title: 'Offer Reset Time (sec)',
    initial: '10',
    options: seconds(5, 10, 15),
    range: [5, 300],
    editable: 'beforeDraft',
    group: 'draftSettings',
    isTyped: true,
  },

  keeperLockType: {
    title: 'Keeper Lock Type',
    initial: 'draft_date',
    options: { draft_date: 'At the Draft', other_date: 'On a Date' },
    editable: 'always',
    group: 'draftSettings',
    titleInTools: 'Keeper Lock Date',
  },
  numKeeperPlayers: {
    title: 'Keepers',
    initial: '0',
    options: players(0, 1, 2, 3, 4, 5),
    editable: 'always',
    group: 'draftSettings',
    titleInTools: 'Keepers Per Team',
  },
  keeperLockDate: {
    title: 'Keeper Lock Date',
    initial: '',
    editable: 'always',
    group: 'draftSettings',
    titleInTools: 'Other Date',
  },
  keeperLmNote: {
    title: 'Keeper Note',
    initial: '',
    editable: 'always',
    group: 'draftSettings',
    isTyped: true,
  },
} as const satisfies RuleRows
