/*
 * Declares the rows on lineups, ties, waivers and trades that `ruleTable.ts` spreads into `RULES`.
 * The reader that a row spreads decides what an unset value becomes, as `ruleTable.test.ts` shows:
 * `choice` gives the default written in the row, even if the catalogue has another, while
 * `choiceOrNone` keeps an empty string as a real choice, such as no limit on trades. Some rows
 * depend on others through `counts`, which gets the current rules under their row names. That
 * affects only whether a rule matters: `readRules` doesn't look at `counts` and returns a value
 * for every name it is given.
 */
import { choice, choiceOfGame, choiceOrNone, count, yesOrNo } from '../ruleReaders'
import type { Having, RuleRows } from './rule'

/**
 * Editors can hold the number of days as a string, so it is converted before the comparison. Both
 * 2 and '2' mean that the league has waivers; 0, '0' and '' all become 0 and mean that it has
 * none. Text that isn't a number becomes NaN, which isn't greater than 0 either. `waiverType` uses
 * this as its whole condition and `waiverBudget` as half of its own, so a change here affects both
 * rows.
 */
const hasWaivers = ({ numWaiverDays }: Having<'numWaiverDays'>) => Number(numWaiverDays) > 0

/** Rules about lineups, ties, waivers and trades. */
export const SEASON_ROWS = {
  rosterLockType: {
    title: 'Roster Lock Type',
    ...choice('rosterLockType', 'game_time'),
    group: 'rosterSettings',
    listedAs: 'rosterLockType',
    help: {
      topic: 'LINEUPS',
      commissioner: [
        'Choose when lineups lock: each player at kickoff, or everyone at once when the week’s first QOR game starts. (Default: At Each Kickoff)',
      ],
      members: [
        'When lineups lock: each player at kickoff, or everyone at once when the week’s first QOR game starts. (Default: At Each Kickoff)',
      ],
    },
  },

  // Ties
  standingsTiebreaker: {
    title: 'Standings Tiebreaker',
    ...choiceOfGame('standingsTiebreaker', 'head_to_head'),
    group: 'scoringSettings',
    listedAs: 'standingsTiebreaker',
    help: {
      topic: 'TIES',
      commissioner: [
        'Choose how to rank teams with the same record: by points scored, head-to-head record, division record or points against. (Default: Head to Head Record)',
      ],
      members: [
        'How teams with the same record are ranked. The commissioner chooses points scored, head-to-head record, division record or points against. (Default: Head to Head Record)',
      ],
    },
  },
  weeklyTiesAllowed: {
    title: 'Allow Matchup Ties',
    ...yesOrNo('isWeeklyTiesAllowed'),
    group: 'scoringSettings',
    sentAs: 'isWeeklyTiesAllowed',
    listedAs: 'allowMatchupTies',
    help: {
      topic: 'TIES',
      commissioner: [
        'Choose whether a matchup can end in a tie. If not, the matchup tiebreaker decides the winner. (Default: Yes)',
      ],
      members: [
        'Whether a matchup can end in a tie. If not, a tiebreaker decides the winner. (Default: Yes)',
      ],
    },
  },
  weeklyTiebreaker: {
    title: 'Matchup Tiebreaker',
    ...choiceOfGame('weeklyTiebreaker', 'bench'),
    group: 'scoringSettings',
    // The tiebreaker matters only if a matchup can't end in a tie. Negation covers both types that
    // the deciding rule can have: false and 0 make this rule count, true and 1 don't. The value
    // mustn't be a string, because '0' is truthy and would read as ties being allowed. The
    // property is the row's name, `weeklyTiesAllowed`, and not `isWeeklyTiesAllowed`, the name
    // that the reader and requests use.
    counts: ({ weeklyTiesAllowed }: Having<'weeklyTiesAllowed'>) => !weeklyTiesAllowed,
    listedAs: null,
    help: {
      topic: 'TIES',
      commissioner: [
        'Choose what decides a tied matchup, such as bench points. (Default: Bench Points)',
      ],
      members: [],
    },
  },

  // Waivers, adds and drops
  postDraftWaivers: {
    title: 'Post Draft Players',
    titleInTools: 'Post-Draft Players',
    ...yesOrNo('postDraftWaivers'),
    group: 'rosterSettings',
    sentAs: 'usePostDraftWaivers',
    listedAs: null,
    help: {
      topic: 'WAIVERS',
      commissioner: [
        'Choose what happens to undrafted players: they go on waivers first, or they’re free agents right away. (Default: Follow Waiver Rules)',
      ],
      members: [
        'What happens to undrafted players: they go on waivers first, or they’re free agents right away. (Default: Follow Waiver Rules)',
      ],
    },
  },
  waiverType: {
    title: 'Waiver Type',
    ...choice('waiverType', 'standings'),
    group: 'rosterSettings',
    counts: hasWaivers,
    listedAs: null,
    help: {
      topic: 'WAIVERS',
      commissioner: [
        'Choose who gets a player when several teams claim them: the team lowest in the standings, the team that has gone longest without winning a claim, or the highest bidder. (Default: Resets to Inverse Standings)',
      ],
      members: [
        'Who gets a player when several teams claim them: the team lowest in the standings, the team that has gone longest without winning a claim, or the highest bidder. (Default: Resets to Inverse Standings)',
      ],
    },
  },
  numWaiverDays: {
    title: 'Waiver Period',
    ...count('numWaiverDays', 0),
    group: 'rosterSettings',
    listedAs: 'waiverPeriod',
    help: {
      topic: 'WAIVERS',
      commissioner: [
        'Set how many days dropped players stay on waivers before they become free agents. (Default: 1 day)',
      ],
      members: [
        'How many days dropped players stay on waivers before they become free agents. (Default: 1 day)',
      ],
    },
  },
  waiverBudget: {
    title: 'Waiver Budget',
    titleInTools: 'Seasonal Budget',
    ...choice('waiverBudget', '100'),
    group: 'rosterSettings',
    // A budget matters only if claims exist and the highest bidder wins them. Checking the type
    // alone isn't enough, since a league without waivers can still have 'season budget' stored. So
    // 1 day with 'season budget' gives true, 0 days with 'season budget' gives false, and so does
    // 1 day with 'standings'. The text has to match the stored value exactly, including its space.
    // When the rule doesn't count, its value can still be read: a league without any settings has
    // 0 days and a budget of '100'.
    counts: (rules: Having<'numWaiverDays' | 'waiverType'>) =>
      hasWaivers(rules) && rules.waiverType === 'season budget',
    listedAs: null,
    help: {
      topic: 'WAIVERS',
      commissioner: [
        'Set how much each team can spend on claims if the highest offer wins. (Default: $100)',
      ],
      members: [
        'How much each team can spend on claims if the highest offer wins. (Default: $100)',
      ],
    },
  },
  waiverLock: {
    title: 'Free Agent Lock Type',
    titleInTools: 'Lock Free Agents on Gametime',
    ...yesOrNo('isWaiverLock'),
    group: 'rosterSettings',
    sentAs: 'useWaiverLock',
    listedAs: 'freeAgentLockType',
    help: {
      topic: 'WAIVERS',
      commissioner: ['Choose whether free agents lock once their game starts. (Default: Yes)'],
      members: ['Whether free agents lock once their game starts. (Default: Yes)'],
    },
  },
  maxPlayerAddsWeek: {
    title: 'Max Adds per Week',
    titleInTools: 'Max Adds Per Week',
    ...choiceOrNone('maxPlayerAddsWeek'),
    group: 'rosterSettings',
    listedAs: 'maxAddsPerWeek',
    help: {
      topic: 'ADDS_DROPS',
      commissioner: ['Set how many players a team can add each week. (Default: No Limit)'],
      members: ['How many players a team can add each week. (Default: No Limit)'],
    },
  },
  maxPlayerAddsSeason: {
    title: 'Max Adds per Season',
    titleInTools: 'Max Adds Per Season',
    ...choiceOrNone('maxPlayerAddsSeason'),
    group: 'rosterSettings',
    listedAs: 'maxAddsPerSeason',
    help: {
      topic: 'ADDS_DROPS',
      commissioner: ['Set how many players a team can add each season. (Default: No Limit)'],
      members: ['How many players a team can add each season. (Default: No Limit)'],
    },
  },
  undroppableList: {
    title: 'Undroppable List',
    titleInTools: 'Top Players Undroppable',
    ...yesOrNo('undroppableList'),
    group: 'rosterSettings',
    sentAs: 'useUndroppableList',
    listedAs: 'undroppableList',
    help: {
      topic: 'ADDS_DROPS',
      commissioner: [
        'Keep teams from dropping the top players on QOR Razedod’s undroppable list, so the league stays fair. (Default: No)',
      ],
      members: [
        'If this is on, teams can’t drop the top players on QOR Razedod’s undroppable list. It keeps the league fair. (Default: No)',
      ],
    },
  },

  // Trades
  tradeReviewType: {
    title: 'Trade Review Type',
    ...choiceOrNone('tradeReviewType'),
    group: 'tradeSettings',
    listedAs: 'tradeReviewType',
    help: {
      topic: 'TRADES',
      commissioner: [
        'Choose who can reject a trade after both managers agree: you, the other managers by vote, or no one. (Default: Commissioner Veto)',
      ],
      members: [
        'Who can reject a trade after both managers agree: the commissioner, the other managers by vote, or no one. (Default: Commissioner Veto)',
      ],
    },
  },
  numTradeReviewDays: {
    title: 'Trade Reject Time',
    ...count('numTradeReviewDays', 2),
    group: 'tradeSettings',
    // An empty string is the choice of no review, and then there is no time in which to reject a
    // trade. It gets here unchanged because `choiceOrNone` doesn't replace it with the catalogue's
    // default. Any other value counts, 'commish' for example, so a new kind of review needs no
    // change here. A test for truthiness would give the same result for strings; the comparison
    // shows which value is special.
    counts: ({ tradeReviewType }: Having<'tradeReviewType'>) => tradeReviewType !== '',
    listedAs: 'tradeRejectTime',
    help: {
      topic: 'TRADES',
      commissioner: [
        'Set how many days a trade can be rejected before it goes through. (Default: 2 days)',
      ],
      members: ['How many days a trade can be rejected before it goes through. (Default: 2 days)'],
    },
  },
  tradeDeadlineDate: {
    title: 'Trade Deadline',
    ...choiceOrNone('tradeDeadlineDate'),
    group: 'tradeSettings',
    listedAs: 'tradeDeadline',
    help: {
      topic: 'TRADES',
      commissioner: ['Set the last day of the season to make trades. (Default: No Deadline)'],
      members: ['The last day of the season to make trades. (Default: No Deadline)'],
    },
  },
  maxPlayerTradesSeason: {
    title: 'Max Trades per Season',
    titleInTools: 'Max Trades Per Season',
    ...choiceOrNone('maxPlayerTradesSeason'),
    group: 'tradeSettings',
    listedAs: 'maxTradesPerSeason',
    help: {
      topic: 'TRADES',
      commissioner: ['Set how many trades a team can make each season. (Default: No Limit)'],
      members: ['How many trades a team can make each season. (Default: No Limit)'],
    },
  },
} as const satisfies RuleRows
