import type { Play } from './plays'

// The one model of a season from which every reply of the local league is derived.

export type Position = 'QB' | 'RB' | 'WR' | 'TE' | 'K' | 'DEF' | 'DL' | 'LB' | 'DB'
export type InjuryStatus = '' | 'Q' | 'D' | 'O' | 'IR'

export interface Club {
  /** The gateway's id (a UUID in lower case). */
  readonly id: string
  /** The game backend's own id ("1" to "32"). */
  readonly qorTeamId: string
  readonly abbreviation: string
  readonly location: string
  readonly nickName: string
  readonly conference: 'Atlantic' | 'Pacific'
  readonly division: 'North' | 'East' | 'South' | 'West'
  readonly stadium: string
  readonly colors: { readonly primary: string; readonly secondary: string }
}

export interface Player {
  /** The game backend's id (digits). */
  readonly id: string
  /** The league-wide person id (a UUID in lower case). */
  readonly qorGlobalEntityId: string
  /** A club's defence bears the club's location and nickname. */
  readonly firstName: string
  readonly lastName: string
  readonly position: Position
  readonly jerseyNumber: number
  readonly clubAbbreviation: string
  /** 0 to 1: how good the player is among those of his position. */
  readonly rating: number
  /** 1 for the club's first choice at the position, 2 for the next. */
  readonly depth: number
  readonly injury: InjuryStatus
  /** The first week that the injury keeps him out of; null when he plays. */
  readonly outSinceWeek: number | null
}

export type GamePhase = 'PREGAME' | 'INGAME' | 'HALFTIME' | 'FINAL'

export interface Game {
  /** The gateway's id (a UUID in lower case); live summaries and streams name it too. */
  readonly id: string
  /** The game backend's own id (digits). */
  readonly qorGameId: string
  readonly week: number
  readonly homeAbbreviation: string
  readonly awayAbbreviation: string
  /** Epoch milliseconds. */
  readonly kickoff: number
  /** The broadcasting network. */
  readonly network: string
}

/** What a game looks like at one moment; the phase follows from the clock alone. */
export interface GameState {
  readonly phase: GamePhase
  /** 1 to 4, 5 for overtime; 0 before kickoff. */
  readonly quarter: number
  /** "MM:SS" left in the quarter. */
  readonly clock: string
  readonly homeScore: number
  readonly awayScore: number
  readonly possession: 'home' | 'away' | null
  /** Where the next play starts; null unless the ball is in play. */
  readonly situation: {
    readonly down: number
    readonly yardsToGo: number
    /** Yards to the goal line that the ball is moving to. */
    readonly yardsToGoal: number
  } | null
}

/** Stat id → amount, under the ids that the game backend uses. */
export type StatLine = Readonly<Record<string, number>>

export interface ClubRecord {
  readonly wins: number
  readonly losses: number
  readonly ties: number
}

export interface Person {
  /** The account service's id. */
  readonly gigyaUID: string
  /** The game backend's user id (digits). */
  readonly userId: string
  readonly name: string
  readonly email: string
  readonly isAdministrator: boolean
}

/** Roster slot id → how many of it a lineup has. */
export type SlotCounts = Readonly<Record<string, number>>

export interface LeagueTeam {
  readonly id: string
  name: string
  /** Empty until the manager picks a picture. */
  imageUrl: string
  readonly ownerUserId: string
  coManagerUserIds: string[]
  /** Week → player id → roster slot id. */
  rosters: Record<number, Record<string, string>>
  waiverPriority: number
  waiverBudget: number
  divisionId: string | null
}

export interface Matchup {
  readonly id: string
  readonly week: number
  readonly homeTeamId: string
  readonly awayTeamId: string
  /** Both null outside the playoffs. */
  readonly bracketType: 'championship' | 'consolation' | null
  readonly bracketTitle: string | null
}

/** What one team gives in a trade, and whom it drops to have room. */
export interface TradeSide {
  readonly teamId: string
  readonly playerIds: readonly string[]
  readonly dropPlayerIds: readonly string[]
}

export interface AgreedTrade {
  readonly trader: TradeSide
  readonly tradee: TradeSide
  /** The league has stopped it, so nobody has changed teams. */
  readonly isVetoed: boolean
}

/** What somebody has changed in a league's settings, in the backend's own words. */
export interface SettingChange {
  readonly setting: string
  readonly from: string
  readonly to: string
}

export interface FeedItem {
  readonly id: string
  /** An "add" with a `dropPlayerId` is one move. */
  readonly kind: 'message' | 'add' | 'drop' | 'trade' | 'waiver' | 'setting'
  readonly at: number
  readonly week: number
  readonly userId: string | null
  /** Null when the game's operator has done it. */
  readonly teamId: string | null
  readonly body: string
  /** Every player whom the item names. */
  readonly playerIds: readonly string[]
  readonly addPlayerId: string | null
  readonly dropPlayerId: string | null
  /** What the winner of a claim has paid, in a league with budgets. */
  readonly waiverBudget: number | null
  readonly trade: AgreedTrade | null
  readonly change: SettingChange | null
  /** The message that this one answers. */
  readonly parentId: string | null
}

export type LeaguePhase = 'predraft' | 'inseason' | 'playoffs' | 'finished'

export interface LeagueCalendar {
  readonly startWeek: number
  readonly regularSeasonEndWeek: number
  /** Equal to `regularSeasonEndWeek` in a league without playoffs. */
  readonly endWeek: number
  readonly playoffTeams: number
}

/** How a league counts what players do. */
export interface ScoringRules {
  /** Stat id → points for one of it, or yards for a point (`scoringType` in the statistics table). */
  readonly values: Readonly<Record<string, number>>
  /** Yardage counts to the hundredth of a point. */
  readonly countsFractions: boolean
  /** Yardage can cost points. */
  readonly countsNegatives: boolean
}

export interface League {
  readonly id: string
  name: string
  /** Follows from the draft, the calendar and the clock. */
  readonly phase: LeaguePhase
  readonly type: 'private' | 'public'
  /** The commissioner; null in a league that the service runs. */
  readonly ownerUserId: string | null
  readonly managerUserIds: string[]
  readonly maxTeams: number
  readonly teams: LeagueTeam[]
  /** The regular season's; `Leagues.matchups` adds the playoffs'. */
  readonly matchups: Matchup[]
  /** Oldest first. */
  readonly feed: FeedItem[]
  readonly calendar: LeagueCalendar
  /** Version-2 setting name → value, as the backend sends them. */
  settings: Record<string, unknown>
  slots: SlotCounts
  scoring: ScoringRules
  /** What lets somebody join a private league. */
  readonly password: string | null
  readonly draftAt: number | null
  isDrafted: boolean
  /** In the order in which they were picked. */
  draftedPlayerIds: readonly string[]
  /** Player id → when he can be added without a claim. */
  readonly waivers: Record<string, number>
}

export interface Season {
  /** The year it began in, as the backends write it ("2026"). */
  readonly year: string
  readonly previousYear: string
  /** Epoch milliseconds; every "now" of the local league. */
  readonly now: () => number
  readonly clubs: readonly Club[]
  readonly players: readonly Player[]
  readonly games: readonly Game[]

  readonly currentWeek: () => number
  readonly weekAt: (moment: number) => number
  readonly week: (week: number) => SeasonWeek
  readonly club: (abbreviation: string) => Club
  readonly clubRecord: (abbreviation: string) => ClubRecord
  readonly byeWeek: (abbreviation: string) => number
  readonly player: (playerId: string) => Player | undefined
  readonly gamesOfWeek: (week: number) => readonly Game[]
  /** Undefined in the bye week. */
  readonly gameOfClub: (abbreviation: string, week: number) => Game | undefined
  readonly gameState: (game: Game) => GameState
  readonly playsSoFar: (game: Game) => readonly Play[]
  /** When that many seconds of the game clock were gone, in epoch milliseconds. */
  readonly momentOf: (game: Game, second: number) => number
  /** The ids of the players of the next play; nobody unless the game is on. */
  readonly onTheField: (game: Game) => readonly string[]
  /** So far; empty before kickoff, in the bye week and for who doesn't play. */
  readonly stats: (playerId: string, week: number) => StatLine
  /** Player id → line, of everybody who has one, or whose line has changed since that moment. */
  readonly weekStats: (week: number, since?: number) => ReadonlyMap<string, StatLine>
  readonly projectedStats: (playerId: string, week: number) => StatLine
  /** What he has done and what the rest of his game should add to it. */
  readonly liveProjectedStats: (playerId: string, week: number) => StatLine
  /** By name, such as `targets` and `receptionPercentage`. */
  readonly advancedStats: (playerId: string, week: number) => StatLine
}

/** The moment of the season that the league opens at. */
export interface SeasonStart {
  readonly week: number
  readonly day: 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday' | 'Sunday' | 'Monday'
  /** "HH:MM" where the games are played. */
  readonly time: string
}

/** The three last fields follow the clock; read them when you need them. */
export interface SeasonWeek {
  readonly week: number
  /** Tuesday, 00:00; the next week's `startsAt` ends it. */
  readonly startsAt: number
  readonly firstKickoff: number
  readonly byeClubs: readonly string[]
  readonly hasStarted: boolean
  readonly isCompleted: boolean
  readonly isLive: boolean
}
