import { RULES, type RuleName } from '@/domain/league/ruleTable'

// What the rules of a league mean. The app tells it in English only.

/** A paragraph with a heading of its own. */
export interface HelpSubsection {
  readonly HEADER: string
  readonly CONTENT: string
}

export interface HelpSection {
  /** Unique in its list. */
  readonly HEADER: string
  readonly BODY?: readonly (HelpSubsection | string)[]
}

/** One of the league's subjects, which has paragraphs alone. */
interface TopicSection extends HelpSection {
  readonly BODY?: readonly string[]
}

export interface LearnMoreTopic {
  readonly TITLE: string
  readonly CONTENT: {
    /** For those who make the rules. */
    readonly COMMISSIONER: readonly TopicSection[]
    readonly NON_COMMISSIONER: readonly TopicSection[]
  }
}

/** What a setting does, with its default at the end. */
export const section = (HEADER: string, ...BODY: string[]): TopicSection => ({ HEADER, BODY })

/** What a rule of the league does, under the rule's own title. */
const about = (rule: RuleName, ...BODY: string[]) => section(RULES[rule].title, ...BODY)

const DRAFT_TYPE = about(
  'draftType',
  'In a live online draft all managers meet in the draft room and pick their players in turn. With autopick the league drafts for everybody on the draft day, by each manager’s own rankings. An offline draft takes place away from the app, and the commissioner enters the teams afterwards. (Default: Live Online)',
)
const DRAFT_FORMATS = [
  'In a standard draft the teams take turns, and each picks one player in every round.',
  'In a salary cap draft the managers nominate players in turn, and everybody can bid for them. The highest bid wins the player and is taken from that team’s budget.',
]
export const DRAFT_ORDER = about(
  'draftOrderType',
  'In a linear draft every round has the same order: whoever picks first in the first round picks first in all of them.',
  'In a random draft the order is drawn anew for each round.',
  'In a snake draft the order turns around after each round: whoever picks last in the first round picks first in the second. (Default: Snake)',
)

// The editors' own help shows these as well.
export const TIME_PER_PICK = about(
  'draftPickTime',
  'Set how long a manager has for each pick in a live draft. When the time is up, the best player left in his rankings is picked for him. (Default: 90 seconds)',
)
export const ROSTER_LOCK_TYPE = about(
  'rosterLockType',
  'Choose when lineups are final for the week: player by player at each kickoff, or all at once when the first QOR game of the week begins. (Default: At Each Kickoff)',
)
export const KEEPERS = about(
  'numKeeperPlayers',
  'Set how many players each team may keep for next season. (Default: 0 players)',
)
export const MAX_ADDS_PER_WEEK = about(
  'maxPlayerAddsWeek',
  'Set how many players a team may add in a week. (Default: No Limit)',
)
export const MAX_ADDS_PER_SEASON = about(
  'maxPlayerAddsSeason',
  'Set how many players a team may add in the whole season. (Default: No Limit)',
)
export const TRADE_REJECT_TIME = about(
  'numTradeReviewDays',
  'Set how many days there are to stop a trade before it takes place. (Default: 2 days)',
)
export const TRADE_DEADLINE = about(
  'tradeDeadlineDate',
  'Set the last day of the season on which managers can agree on trades. (Default: No Deadline)',
)

export const LEARN_MORE = {
  TEAMS_AND_DIVISIONS: {
    TITLE: 'Teams and Divisions',
    CONTENT: {
      COMMISSIONER: [
        about(
          'maxTeams',
          'Choose how many teams your league has room for. You can change the number until the draft, but not to fewer teams than have already joined. (Default: 10 teams)',
        ),
        section(
          'Divisions',
          'Choose whether your teams play in one group or in several divisions, each with standings of its own. (Default: No divisions)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'maxTeams',
          'The number of teams that the league has room for. The commissioner can change it until the draft. (Default: 10 teams)',
        ),
        section(
          'Divisions',
          'The commissioner decides whether the teams play in one group or in several divisions, each with standings of its own. (Default: No divisions)',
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
          'Choose how the teams come by their players and, for a salary cap draft, how much each of them can spend. (Default: Standard)',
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
          'Choose until when managers can change their keepers: until the draft, or until a day that you set. (Default: At the Draft)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'rosterLockType',
          'Lineups are final for the week either player by player at each kickoff, or all at once when the first QOR game of the week begins. (Default: At Each Kickoff)',
        ),
        about(
          'numKeeperPlayers',
          'The number of players that each team may keep for next season. (Default: 0 players)',
        ),
        about(
          'keeperLockType',
          'Managers can change their keepers until the draft, or until a day that the commissioner sets. (Default: At the Draft)',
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
          'Choose what ranks teams with the same record: the points they have scored, their games against each other, their record in the division, or the points scored against them. (Default: Head to Head Record)',
        ),
        about(
          'weeklyTiesAllowed',
          'Choose whether a matchup may end in a tie when both teams have the same number of points. Without ties the matchup tiebreaker finds a winner. (Default: Yes)',
        ),
        about(
          'weeklyTiebreaker',
          'Choose what decides a matchup that may not end in a tie, such as the points of the players on the bench. (Default: Bench Points)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'standingsTiebreaker',
          'Teams with the same record are ranked by the points they have scored, their games against each other, their record in the division, or the points scored against them, as the commissioner decides. (Default: Head to Head Record)',
        ),
        about(
          'weeklyTiesAllowed',
          'The commissioner decides whether a matchup may end in a tie when both teams have the same number of points. (Default: Yes)',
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
          'Choose what becomes of the players that nobody has drafted: they go on waivers first, or they are free agents at once. (Default: Follow Waiver Rules)',
        ),
        about(
          'waiverType',
          'Choose who gets a player that several teams claim: the team lowest in the standings, the team that has waited longest since its last claim, or the team that offers most from its budget. (Default: Resets to Inverse Standings)',
        ),
        about(
          'numWaiverDays',
          'Set how many days a dropped player stays on waivers before anybody can add him. (Default: 1 day)',
        ),
        about(
          'waiverBudget',
          'Set how much each team can spend on claims when the highest offer wins. (Default: $100)',
        ),
        about(
          'waiverLock',
          'Choose whether free agents can no longer be added once their game has started. (Default: Yes)',
        ),
        MAX_ADDS_PER_WEEK,
        MAX_ADDS_PER_SEASON,
        about(
          'undroppableList',
          'Choose whether QOR Razedod’s list of top players applies, so that nobody can drop them and upset the balance of the league. (Default: No)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'postDraftWaivers',
          'Players that nobody has drafted go on waivers first, or they are free agents at once, as the commissioner decides. (Default: Follow Waiver Rules)',
        ),
        about(
          'waiverType',
          'When several teams claim a player, he goes to the team lowest in the standings, to the team that has waited longest since its last claim, or to the team that offers most from its budget. (Default: Resets to Inverse Standings)',
        ),
        about(
          'numWaiverDays',
          'The number of days that a dropped player stays on waivers before anybody can add him. (Default: 1 day)',
        ),
        about(
          'waiverBudget',
          'What each team can spend on claims when the highest offer wins. (Default: $100)',
        ),
        about(
          'waiverLock',
          'The commissioner decides whether free agents can no longer be added once their game has started. (Default: Yes)',
        ),
        about(
          'maxPlayerAddsWeek',
          'The number of players that a team may add in a week. (Default: No Limit)',
        ),
        about(
          'maxPlayerAddsSeason',
          'The number of players that a team may add in the whole season. (Default: No Limit)',
        ),
        about(
          'undroppableList',
          'Where QOR Razedod’s list of top players applies, nobody can drop them and upset the balance of the league. (Default: No)',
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
          'Choose who can stop a trade that both managers have agreed on: you as the commissioner, the other managers by a vote, or nobody. (Default: Commissioner Veto)',
        ),
        TRADE_REJECT_TIME,
        TRADE_DEADLINE,
        about(
          'maxPlayerTradesSeason',
          'Set how many trades a team may make in a season. (Default: No Limit)',
        ),
      ],
      NON_COMMISSIONER: [
        about(
          'tradeReviewType',
          'A trade that both managers have agreed on can be stopped by the commissioner, by a vote of the other managers, or by nobody. (Default: Commissioner Veto)',
        ),
        about(
          'numTradeReviewDays',
          'The number of days that there are to stop a trade before it takes place. (Default: 2 days)',
        ),
        about(
          'tradeDeadlineDate',
          'The last day of the season on which managers can agree on trades. (Default: No Deadline)',
        ),
        about(
          'maxPlayerTradesSeason',
          'The number of trades that a team may make in a season. (Default: No Limit)',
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
          'Choose in which weeks your league plays for the championship, and how many teams take part. (Default: Weeks 16 to 17, 4 teams)',
        ),
        about(
          'playoffSegmentSize',
          'Choose whether a playoff matchup takes one week or two, or two weeks for the championship alone. (Default: One Week)',
        ),
      ],
      NON_COMMISSIONER: [
        section(
          'Playoffs',
          'The weeks in which the league plays for the championship, and the number of teams that take part. (Default: Weeks 16 to 17, 4 teams)',
        ),
        about(
          'playoffSegmentSize',
          'A playoff matchup takes one week or two, or two weeks for the championship alone, as the commissioner decides. (Default: One Week)',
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

/** All that a page without subjects shows as the league's settings. */
export const LEAGUE_SETTINGS: LearnMoreTopic = {
  TITLE: 'League Settings',
  CONTENT: {
    COMMISSIONER: OF_SETTINGS.flatMap(({ CONTENT }) => [...CONTENT.COMMISSIONER]),
    NON_COMMISSIONER: OF_SETTINGS.flatMap(({ CONTENT }) => [...CONTENT.NON_COMMISSIONER]),
  },
}
