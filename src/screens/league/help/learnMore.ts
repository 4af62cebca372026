import { RULES, type RuleName } from '@/domain/league/ruleTable'

// Help texts for the league's rules. They exist in English only.

/** A paragraph with its own heading. */
export interface HelpSubsection {
  readonly HEADER: string
  readonly CONTENT: string
}

export interface HelpSection {
  /** Unique in its list. */
  readonly HEADER: string
  readonly BODY?: readonly (HelpSubsection | string)[]
}

/** A section without subsections. */
interface TopicSection extends HelpSection {
  readonly BODY?: readonly string[]
}

export interface LearnMoreTopic {
  readonly TITLE: string
  readonly CONTENT: {
    readonly COMMISSIONER: readonly TopicSection[]
    readonly NON_COMMISSIONER: readonly TopicSection[]
  }
}

/** Help on one setting, in paragraphs. */
export const section = (HEADER: string, ...BODY: string[]): TopicSection => ({ HEADER, BODY })

/** Help on one rule, under the rule's own title. */
const about = (rule: RuleName, ...BODY: string[]) => section(RULES[rule].title, ...BODY)

const DRAFT_TYPE = about(
  'draftType',
  'In a live online draft, managers meet in the draft room and take turns picking players. With autopick, every team is drafted automatically on draft day, based on its manager’s rankings. In an offline draft, you draft outside the app, and the commissioner enters the teams afterward. (Default: Live Online)',
)
const DRAFT_FORMATS = [
  'In a standard draft, teams take turns picking one player per round.',
  'In a salary cap draft, managers take turns nominating players, and every team can bid on them. The highest bid wins the player and comes out of that team’s budget.',
]
export const DRAFT_ORDER = about(
  'draftOrderType',
  'Linear: every round has the same order. The team that picks first in round one picks first in every round.',
  'Random: each round has a new random order.',
  'Snake: the order reverses every round. The team that picks last in round one picks first in round two. (Default: Snake)',
)

// The commissioner's tools show the exported sections, too.
export const TIME_PER_PICK = about(
  'draftPickTime',
  'Set how long managers have for each pick in a live draft. When time runs out, they get the best player left in their rankings. (Default: 90 seconds)',
)
export const ROSTER_LOCK_TYPE = about(
  'rosterLockType',
  'Choose when lineups lock: each player at kickoff, or everyone at once when the week’s first QOR game starts. (Default: At Each Kickoff)',
)
export const KEEPERS = about(
  'numKeeperPlayers',
  'Set how many players each team can keep for next season. (Default: 0 players)',
)
export const MAX_ADDS_PER_WEEK = about(
  'maxPlayerAddsWeek',
  'Set how many players a team can add each week. (Default: No Limit)',
)
export const MAX_ADDS_PER_SEASON = about(
  'maxPlayerAddsSeason',
  'Set how many players a team can add each season. (Default: No Limit)',
)
export const TRADE_REJECT_TIME = about(
  'numTradeReviewDays',
  'Set how many days a trade can be rejected before it goes through. (Default: 2 days)',
)
export const TRADE_DEADLINE = about(
  'tradeDeadlineDate',
  'Set the last day of the season to make trades. (Default: No Deadline)',
)

export const LEARN_MORE = {
  TEAMS_AND_DIVISIONS: {
    TITLE: 'Teams and Divisions',
    CONTENT: {
      COMMISSIONER: [
        about(
          'maxTeams',
          'Choose how many teams can play in your league. You can change this until the draft, but not to fewer teams than have already joined. (Default: 10 teams)',
        ),
        section(
          'Divisions',
          'Keep all teams in one group, or split them into divisions with their own standings. (Default: No divisions)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'maxTeams',
          'How many teams can play in the league. The commissioner can change this until the draft. (Default: 10 teams)',
        ),
        section(
          'Divisions',
          'The commissioner can split the league into divisions with their own standings. (Default: No divisions)',
        ),
      ],
    },
  },
  DRAFT: {
    TITLE: 'Draft',
    CONTENT: {
      COMMISSIONER: [
        DRAFT_TYPE,
        about(
          'draftFormat',
          'Choose how teams get their players and, in a salary cap draft, how much each team can spend. (Default: Standard)',
          ...DRAFT_FORMATS,
        ),
        DRAFT_ORDER,
        TIME_PER_PICK,
      ],
      NON_COMMISSIONER: [DRAFT_TYPE, about('draftFormat', ...DRAFT_FORMATS), DRAFT_ORDER],
    },
  },
  ROSTERS: {
    TITLE: 'Rosters',
    CONTENT: {
      COMMISSIONER: [
        ROSTER_LOCK_TYPE,
        KEEPERS,
        about(
          'keeperLockType',
          'Let managers change their keepers until the draft, or until a date you set. (Default: At the Draft)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'rosterLockType',
          'When lineups lock: each player at kickoff, or everyone at once when the week’s first QOR game starts. (Default: At Each Kickoff)',
        ),
        about(
          'numKeeperPlayers',
          'How many players each team can keep for next season. (Default: 0 players)',
        ),
        about(
          'keeperLockType',
          'You can change your keepers until the draft, or until a date the commissioner sets. (Default: At the Draft)',
        ),
      ],
    },
  },
  TIES: {
    TITLE: 'Ties',
    CONTENT: {
      COMMISSIONER: [
        about(
          'standingsTiebreaker',
          'Choose how to rank teams with the same record: by points scored, head-to-head record, division record or points against. (Default: Head to Head Record)',
        ),
        about(
          'weeklyTiesAllowed',
          'Choose whether a matchup can end in a tie. If not, the matchup tiebreaker decides the winner. (Default: Yes)',
        ),
        about(
          'weeklyTiebreaker',
          'Choose what decides a tied matchup, such as bench points. (Default: Bench Points)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'standingsTiebreaker',
          'How teams with the same record are ranked. The commissioner chooses points scored, head-to-head record, division record or points against. (Default: Head to Head Record)',
        ),
        about(
          'weeklyTiesAllowed',
          'Whether a matchup can end in a tie. If not, a tiebreaker decides the winner. (Default: Yes)',
        ),
      ],
    },
  },
  WAIVERS_ADDS_DROPS: {
    TITLE: 'Waivers, Adds, Drops',
    CONTENT: {
      COMMISSIONER: [
        about(
          'postDraftWaivers',
          'Choose what happens to undrafted players: they go on waivers first, or they’re free agents right away. (Default: Follow Waiver Rules)',
        ),
        about(
          'waiverType',
          'Choose who gets a player when several teams claim them: the team lowest in the standings, the team that has gone longest without winning a claim, or the highest bidder. (Default: Resets to Inverse Standings)',
        ),
        about(
          'numWaiverDays',
          'Set how many days dropped players stay on waivers before they become free agents. (Default: 1 day)',
        ),
        about(
          'waiverBudget',
          'Set how much each team can spend on claims if the highest offer wins. (Default: $100)',
        ),
        about(
          'waiverLock',
          'Choose whether free agents lock once their game starts. (Default: Yes)',
        ),
        MAX_ADDS_PER_WEEK,
        MAX_ADDS_PER_SEASON,
        about(
          'undroppableList',
          'Keep teams from dropping the top players on QOR Razedod’s undroppable list, so the league stays fair. (Default: No)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'postDraftWaivers',
          'What happens to undrafted players: they go on waivers first, or they’re free agents right away. (Default: Follow Waiver Rules)',
        ),
        about(
          'waiverType',
          'Who gets a player when several teams claim them: the team lowest in the standings, the team that has gone longest without winning a claim, or the highest bidder. (Default: Resets to Inverse Standings)',
        ),
        about(
          'numWaiverDays',
          'How many days dropped players stay on waivers before they become free agents. (Default: 1 day)',
        ),
        about(
          'waiverBudget',
          'How much each team can spend on claims if the highest offer wins. (Default: $100)',
        ),
        about('waiverLock', 'Whether free agents lock once their game starts. (Default: Yes)'),
        about(
          'maxPlayerAddsWeek',
          'How many players a team can add each week. (Default: No Limit)',
        ),
        about(
          'maxPlayerAddsSeason',
          'How many players a team can add each season. (Default: No Limit)',
        ),
        about(
          'undroppableList',
          'If this is on, teams can’t drop the top players on QOR Razedod’s undroppable list. It keeps the league fair. (Default: No)',
        ),
      ],
    },
  },
  TRADES: {
    TITLE: 'Trades',
    CONTENT: {
      COMMISSIONER: [
        about(
          'tradeReviewType',
          'Choose who can reject a trade after both managers agree: you, the other managers by vote, or no one. (Default: Commissioner Veto)',
        ),
        TRADE_REJECT_TIME,
        TRADE_DEADLINE,
        about(
          'maxPlayerTradesSeason',
          'Set how many trades a team can make each season. (Default: No Limit)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'tradeReviewType',
          'Who can reject a trade after both managers agree: the commissioner, the other managers by vote, or no one. (Default: Commissioner Veto)',
        ),
        about(
          'numTradeReviewDays',
          'How many days a trade can be rejected before it goes through. (Default: 2 days)',
        ),
        about(
          'tradeDeadlineDate',
          'The last day of the season to make trades. (Default: No Deadline)',
        ),
        about(
          'maxPlayerTradesSeason',
          'How many trades a team can make each season. (Default: No Limit)',
        ),
      ],
    },
  },
  PLAYOFFS: {
    TITLE: 'Playoffs',
    CONTENT: {
      COMMISSIONER: [
        section(
          'Playoffs',
          'Choose which weeks your playoffs run and how many teams make them. (Default: Weeks 16 to 17, 4 teams)',
        ),
        about(
          'playoffSegmentSize',
          'Choose whether playoff matchups last one week, two weeks, or two weeks for the championship only. (Default: One Week)',
        ),
      ],
      NON_COMMISSIONER: [
        section(
          'Playoffs',
          'When the playoffs run and how many teams make them. (Default: Weeks 16 to 17, 4 teams)',
        ),
        about(
          'playoffSegmentSize',
          'How long playoff matchups last: one week, two weeks, or two weeks for the championship only. (Default: One Week)',
        ),
      ],
    },
  },
} as const satisfies Readonly<Record<string, LearnMoreTopic>>

const OF_SETTINGS = [
  LEARN_MORE.TEAMS_AND_DIVISIONS,
  LEARN_MORE.PLAYOFFS,
  LEARN_MORE.TIES,
  LEARN_MORE.WAIVERS_ADDS_DROPS,
  LEARN_MORE.TRADES,
]

/** Help for the league information screen, which shows these subjects together. */
export const LEAGUE_SETTINGS: LearnMoreTopic = {
  TITLE: 'League Settings',
  CONTENT: {
    COMMISSIONER: OF_SETTINGS.flatMap(({ CONTENT }) => [...CONTENT.COMMISSIONER]),
    NON_COMMISSIONER: OF_SETTINGS.flatMap(({ CONTENT }) => [...CONTENT.NON_COMMISSIONER]),
  },
}
