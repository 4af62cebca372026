import type { RuleName } from './settings/rules/ruleTable'
import type { LeagueSettings } from './settings/settings'

/** Roster slot id → how many players it takes. */
export type SlotCounts = Readonly<Record<string, number>>

/**
 * How the lineup is set before each kickoff: inactive starters are replaced, or the best players
 * start.
 */
export type LineupMode = 'auto_swap_inactives' | 'auto_optimize_lineup'

/** Player id → roster slot id. A roster is never changed, only replaced. */
export type Roster = Readonly<Record<string, string>>

/** What has led to a week's lineup. A week that shows its regular lineup has no notes. */
export interface WeekNotes {
  /**
   * Players with a right to start, each with a starting place, the first ones above all. Some are on the
   * bench because they can't play. Newcomers on the bench have no place yet.
   */
  readonly rights: readonly (readonly [playerId: string, place: string])[]
  /** The lineup that the week showed before its manager changed it. */
  readonly begun: Roster
  /** What the manager has planned for a coming week, so that it doesn't follow the one before it. */
  readonly plan?: {
    readonly lineup: Roster
    /** The lineup before the manager's own changes, if the manager had the best one set. */
    readonly best?: Roster
    /** The players whom the manager has put into the reserve, or taken from it. */
    readonly reserve: Roster
  }
}

/** What managers choose for their team. It isn't for those who take the team over. */
export interface ManagersChoices {
  /** Ids of the notifications that the managers have chosen; if missing, the usual ones. */
  alertIds?: readonly string[]
  watchedPlayerIds?: readonly string[]
  /** The players whom the manager wants to keep for the next draft. */
  keeperIds?: readonly string[]
  /** Without a mode the manager sets the lineup. */
  lineupMode?: LineupMode | null
  /** The bench in the manager's order; some players may have left it since. */
  backupPlayerIds?: readonly string[]
}

/** A manager's subscription to the league's e-mails. */
export interface Subscription {
  readonly since: number
  /** What the first e-mail says about the league's draft. */
  readonly draftLine: string
}

export interface LeagueTeam extends ManagersChoices {
  readonly id: string
  name: string
  /** Path of the team's picture. */
  imageUrl: string
  /** The main manager; empty only if nobody manages the team. */
  ownerUserId: string
  coManagerUserIds: string[]
  /** User id → when the manager joined, for those who joined by themselves. */
  joinedAt?: Readonly<Record<string, number>>
  /** User id → subscription; null if the manager didn't subscribe when they joined. */
  subscriptions?: Readonly<Record<string, Subscription | null>>
  /** By week. Weeks with the same players and slots can share a roster. */
  rosters: Record<number, Roster>
  weekNotes?: Readonly<Record<number, WeekNotes>>
  /** When the best lineup was last set, by the manager or automatically. */
  optimizedAt: number | null
  /** The team with the lowest number comes first. Numbers can be missing. */
  waiverPriority: number
  /** Dollars spent on claims, in the whole season and in single weeks. */
  waiverSpending?: Readonly<Record<string, number>>
  divisionId: string
}

export interface Division {
  readonly id: string
  readonly name: string
}

export interface Matchup {
  readonly id: string
  readonly week: number
  /** The weeks whose points decide the matchup; some playoff rounds last two. */
  readonly weeks: readonly number[]
  /** Both ids are empty until the previous playoff round is over. */
  readonly homeTeamId: string
  /** Also empty if the home team has a bye. */
  readonly awayTeamId: string
  /** Null in the regular season, like the title. */
  readonly bracketType: 'championship' | 'consolation' | null
  readonly bracketTitle: string | null
}

/** A pick in the next draft. */
export interface DraftPick {
  readonly id: string
  readonly season: string
  readonly round: number
  /** Id of the team that had the pick originally. */
  readonly teamId: string
}

/** What a team gives in a trade, and whom it drops to make room. */
export interface TradeSide {
  readonly teamId: string
  readonly playerIds: readonly string[]
  readonly draftPicks: readonly DraftPick[]
  readonly dropPlayerIds: readonly string[]
}

export interface AgreedTrade {
  readonly trader: TradeSide
  readonly tradee: TradeSide
  /** True if the trade was vetoed, so that nobody has changed teams. */
  readonly isVetoed: boolean
}

/** A rule, or the points for a statistic. */
export type ChangeName = RuleName | `stat_${string}`

/** A changed setting. `from` and `to` are its values, some already in words for the feed. */
export interface SettingChange {
  readonly setting: ChangeName
  readonly from: string
  readonly to: string
}

export interface FeedItem {
  readonly id: string
  /** An "add" can include a dropped player. */
  readonly kind: 'message' | 'add' | 'drop' | 'trade' | 'waiver' | 'setting' | 'notice'
  readonly at: number
  readonly week: number
  readonly userId: string | null
  /** Null if the news doesn't come from a team. */
  readonly teamId: string | null
  readonly body: string
  /** All players in the news. */
  readonly playerIds: readonly string[]
  readonly addPlayerId: string | null
  readonly dropPlayerId: string | null
  /** The winning offer for a player on waivers, in a league with budgets. */
  readonly waiverBudget: number | null
  readonly trade: AgreedTrade | null
  readonly change: SettingChange | null
  /** Id of the message that this one replies to. */
  readonly parentId: string | null
}

export type LeaguePhase = 'predraft' | 'draft' | 'inseason' | 'playoffs' | 'finished'

export interface LeagueCalendar {
  readonly startWeek: number
  readonly regularSeasonEndWeek: number
  /** The same as `regularSeasonEndWeek` if the league has no playoffs. */
  readonly endWeek: number
  readonly playoffTeams: number
}

export interface ScoringRules {
  /** Stat id → points per unit, or yards per point (see `scoringType` in the statistics table). */
  readonly values: Readonly<Record<string, number>>
  /** Whether yards can give fractions of points. */
  readonly countsFractions: boolean
  /** Whether negative yards cost points. */
  readonly countsNegatives: boolean
}

export interface League {
  readonly id: string
  name: string
  /** Path of the league's picture, which a renewed league keeps. */
  readonly imageUrl: string
  /** Computed from the draft, the calendar and the clock. */
  readonly phase: LeaguePhase
  /** Computed, too. A live draft begins an hour after its room has opened. */
  readonly hasDraftBegun: boolean
  readonly type: 'private' | 'public'
  /** User id of the commissioner; null if there is none. */
  ownerUserId: string | null
  managerUserIds: string[]
  maxTeams: number
  readonly teams: LeagueTeam[]
  /** At least one. */
  divisions: readonly Division[]
  /**
   * Team id → division id, including open places; empty until the commissioner assigns divisions.
   */
  placeDivisions: Readonly<Record<string, string>>
  /** Ids of removed teams, which aren't reused. */
  removedTeamIds: readonly string[]
  /** User id → when the commissioner removed them. Only a later invitation lets them in again. */
  removals: Readonly<Record<string, number>>
  /** Matchups of the regular season; `Leagues.matchups` adds the playoffs. */
  readonly matchups: Matchup[]
  /** Oldest first. */
  readonly feed: FeedItem[]
  calendar: LeagueCalendar
  /** Whether the commissioner has changed the start week, so that it doesn't move by itself. */
  isStartChosen?: boolean
  /** Whether the start week has moved because managers were missing at the draft. */
  hasStartMoved?: boolean
  settings: LeagueSettings
  /**
   * The settings that rank the teams after the regular season, if the commissioner has changed them
   * during the playoffs.
   */
  rankedBy?: LeagueSettings
  slots: SlotCounts
  scoring: ScoringRules
  /** Needed to join without an invitation; see `asksForPassword`. Null: none. */
  password: string | null
  /** When a user opened the league to fans, or a fan last looked at it; null if it isn't open. */
  fansSince?: number | null
  draftAt: number | null
  /** The draft whose missing managers the league has been told about. */
  remindedOf?: number | null
  isDrafted: boolean
  /** A demo league: its draft begins soon after a user enters the draft room. */
  readonly isAlwaysDrafting?: boolean | undefined
  /** Team id → the players whom it had last season, if the league existed then. */
  formerPlayerIds?: Readonly<Record<string, readonly string[]>>
  /** In the order of the draft. */
  draftedPlayerIds: readonly string[]
  /** Player id → when the player can be added without a claim. */
  readonly waivers: Record<string, number>
}

export interface RosterEntry {
  readonly slotId: string
  readonly playerId: string
  /** False once the player is locked for the week. */
  readonly isEditable: boolean
  /** Whether the player can be in reserve. */
  readonly isReserveStatus: boolean
}

export interface Standing {
  readonly teamId: string
  readonly wins: number
  readonly losses: number
  readonly ties: number
  readonly points: number
  readonly pointsAgainst: number
  /** 0 before the first result. */
  readonly rank: number
  readonly divisionRank: number
  /** Places gained since last week; negative if lost. */
  readonly rankChange: number
  /** Such as "W3" or "L1"; "" before the first result. */
  readonly streak: string
  /** Final place; 0 until it is certain. */
  readonly place: number
  /** Null before the first result, and in leagues without playoffs. */
  readonly playoffSeed: number | null
  readonly playoffBracketType: 'championship' | 'consolation' | null
  readonly addCount: number
  readonly tradeCount: number
}

/** The user who acts, and the team. */
export interface TeamAct {
  readonly leagueId: string
  readonly teamId: string
  readonly userId: string
}
