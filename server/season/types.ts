import type { Play } from './plays'

export type Position = 'QB' | 'RB' | 'WR' | 'TE' | 'K' | 'DEF' | 'DL' | 'LB' | 'DB'
export type InjuryStatus = '' | 'Q' | 'D' | 'O' | 'IR'

export interface Club {
  /** Id at the gateway, a UUID in lower case. */
  readonly id: string
  /** Id at the vuzazad backend, from "1" to "32". */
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
  /** Id at the vuzazad backend, in digits. */
  readonly id: string
  /** Id at the gateway, a UUID in lower case. Version 3 of the vuzazad backend uses it too. */
  readonly qorGlobalEntityId: string
  /** A club's defence is a player too: its names are the club's location and nickname. */
  readonly firstName: string
  readonly lastName: string
  readonly position: Position
  readonly jerseyNumber: number
  readonly clubAbbreviation: string
  /** 0 to 1, compared with other players of the position. */
  readonly rating: number
  /** 1 for the club's first choice at the position, 2 for the next one. */
  readonly depth: number
  /** Changes with the clock: a player can be ruled out on the morning of the game. */
  readonly injury: InjuryStatus
  /** The player misses all games from this week on; null if there is no such week. */
  readonly outSinceWeek: number | null
}

export type GamePhase = 'PREGAME' | 'INGAME' | 'HALFTIME' | 'FINAL'

export interface Game {
  /** Id at the gateway and in the metadata of videos, a UUID in lower case. */
  readonly id: string
  /** Id at the vuzazad backend, in digits. */
  readonly qorGameId: string
  readonly week: number
  readonly homeAbbreviation: string
  readonly awayAbbreviation: string
  /** In epoch ms. */
  readonly kickoff: number
  readonly network: string
}

/** State of a game at the current time. */
export interface GameState {
  readonly phase: GamePhase
  /** 0 before the kickoff, 5 in overtime. */
  readonly quarter: number
  /** Time left in the quarter, as "MM:SS". */
  readonly clock: string
  readonly homeScore: number
  readonly awayScore: number
  readonly possession: 'home' | 'away' | null
  /** Where the next play starts; null before a kickoff and while nobody plays. */
  readonly situation: {
    readonly down: number
    readonly yardsToGo: number
    /** Yards to the opponent's goal line. */
    readonly yardsToGoal: number
  } | null
}

/** Stat id → amount, with the ids of the vuzazad backend. */
export type StatLine = Readonly<Record<string, number>>

export interface ClubRecord {
  readonly wins: number
  readonly losses: number
  readonly ties: number
}

export interface Person {
  /** Id at the account service. */
  readonly gigyaUID: string
  /** Id at the vuzazad backend, in digits. */
  readonly userId: string
  /** Users can change it in their account. */
  name: string
  readonly email: string
  readonly isAdministrator: boolean
}

export interface Season {
  /** The year in which it began, such as "2026". */
  readonly year: string
  readonly previousYear: string
  /** Last season, which is over, with the same players. */
  readonly before: () => Season
  /** Current time of the whole local league, in epoch ms. */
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
  /** Whether the player is expected to play in that week. */
  readonly isActive: (playerId: string, week: number) => boolean
  /** When the player was ruled out of this week's game; undefined if that hasn't happened. */
  readonly ruledOutAt: (player: Player) => number | undefined
  /**
   * Rules a player out of this week's game. Returns false if the player has no upcoming game or is
   * already out, or if the club has no replacement.
   */
  readonly ruleOut: (playerId: string) => boolean
  /** Runs `happen` with the injury reports of an earlier moment. */
  readonly asOf: (moment: number, happen: () => void) => void
  readonly gamesOfWeek: (week: number) => readonly Game[]
  /** Undefined in the club's bye week. */
  readonly gameOfClub: (abbreviation: string, week: number) => Game | undefined
  readonly gameState: (game: Game) => GameState
  readonly playsSoFar: (game: Game) => readonly Play[]
  /** When the game clock reached that second, in epoch ms. */
  readonly momentOf: (game: Game, second: number) => number
  /** Ids of the players in the next play; empty unless the game is on. */
  readonly onTheField: (game: Game) => readonly string[]
  /** Statistics so far; empty before the kickoff, in bye weeks and for players who don't play. */
  readonly stats: (playerId: string, week: number) => StatLine
  /** Player id → statistics. With `since`, only players whose statistics have changed. */
  readonly weekStats: (week: number, since?: number) => ReadonlyMap<string, StatLine>
  readonly projectedStats: (playerId: string, week: number) => StatLine
  /** Statistics so far, plus the projection for the rest of the game. */
  readonly liveProjectedStats: (playerId: string, week: number) => StatLine
  /** Advanced statistics by name, such as `targets` and `receptionPercentage`. */
  readonly advancedStats: (playerId: string, week: number) => StatLine
}

/** A moment of the season, such as the one at which the server starts. */
export interface SeasonStart {
  readonly week: number
  readonly day: 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday' | 'Sunday' | 'Monday'
  /** "HH:MM", in the time zone of the games. */
  readonly time: string
}

/** The last three fields change with the clock, so read them when you need them. */
export interface SeasonWeek {
  readonly week: number
  /** Tuesday at 00:00. The week ends when the next one starts. */
  readonly startsAt: number
  readonly firstKickoff: number
  readonly byeClubs: readonly string[]
  readonly hasStarted: boolean
  readonly isCompleted: boolean
  readonly isLive: boolean
}
