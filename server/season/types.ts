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
  /** Follows the clock: who was fit all week can be out on Sunday morning. */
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
  /** Can be changed in the account. */
  name: string
  readonly email: string
  readonly isAdministrator: boolean
}

export interface Season {
  /** The year it began in, as the backends write it ("2026"). */
  readonly year: string
  readonly previousYear: string
  /** The season a year ago, which is over; the same players were in it. */
  readonly before: () => Season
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
  /** Whether he is going to play that week, by what his club has told so far. */
  readonly isActive: (playerId: string, week: number) => boolean
  /** When his club has taken him out of this week's game; undefined unless it has. */
  readonly ruledOutAt: (player: Player) => number | undefined
  /**
   * Takes a player out of his coming game of this week. False when there is none, when he is out
   * already, or when his club has nobody else for his place.
   */
  readonly ruleOut: (playerId: string) => boolean
  /** Lets something happen with what was known of the injured then, which may be long ago. */
  readonly asOf: (moment: number, happen: () => void) => void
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
