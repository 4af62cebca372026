import type { liveSummaries } from '@/api/gateway/football/models/liveSummaries'
import type { fetchSeasonTeams } from '@/api/realLeague/footballData'
import type { reducePavixQorTeams, shapeQorSchedule } from './qorRecords'

export type QorSchedule = ReturnType<typeof shapeQorSchedule>
/** A real game and a real club, as the game's backend sees them. */
export type QorGame = QorSchedule['qorGames'][string]
export type QorTeam = QorSchedule['qorTeams'][string]
/** A club of the season, as the gateway lists it. */
export type PavixQorTeam = ReturnType<typeof reducePavixQorTeams>[number]

/** The same club as its load gives it. */
export type LoadedClub = Awaited<ReturnType<typeof fetchSeasonTeams>>[number]

/** A week of the real league; week 0 is one too. */
export interface SeasonWeek {
  /** "PRE", "REG", "POST" or "PRO". */
  readonly seasonType: string
  readonly seasonValue: number
  readonly weekValue: number
}

/** A week as a game names it; it may leave out any part. */
export type WeekOfGame = { readonly [Part in keyof SeasonWeek]?: SeasonWeek[Part] | undefined }

export interface WeekGameTeam {
  /** "" when the game names no club. */
  readonly id: string
  readonly abbreviation?: string | undefined
  readonly nickName?: string | undefined
}

/** A real game of a week, as the gateway lists it. */
export interface WeekGame {
  readonly id: string
  readonly awayTeam: WeekGameTeam
  readonly homeTeam: WeekGameTeam
  readonly gameDetailId?: string | undefined
  /** The kickoff; none until it is set. */
  readonly gameTime?: string | undefined
  /** "SCHEDULED", "CANCELLED", "POSTPONED" and the like. */
  readonly gameType?: string | undefined
  readonly networkChannels: readonly string[]
  readonly week: WeekOfGame
}

/** A club's record of the season. */
export interface TeamRecord {
  readonly teamId: string
  readonly fullName: string
  readonly overallWin: number
  readonly overallLoss: number
  readonly overallTie: number
}

export type GameSummary = ReturnType<typeof liveSummaries.GameSummaryFromJSON>

/** A week of the real league as its loads give it. */
export interface WeekGamesPayload {
  readonly games: readonly WeekGame[]
  readonly teamRecords: readonly TeamRecord[]
  readonly teams: readonly LoadedClub[]
  readonly week: SeasonWeek
  /** Whether it is the present week, because none was asked for. */
  readonly isDefaultWeek: boolean
}

export interface QorState extends Partial<QorSchedule> {
  readonly status: string
  readonly error?: string
  /** The clubs of the season with their logos. */
  readonly pavixQorTeams?: readonly PavixQorTeam[]
  /** By the key of `getWeekString`. */
  readonly games?: Readonly<Record<string, readonly WeekGame[]>>
  readonly currentWeekGames?: readonly WeekGame[]
  readonly teamRecords?: readonly (TeamRecord & {
    readonly abbreviation: string
    readonly nickName: string
  })[]
  /** The live summaries of the last scores load. */
  readonly gameDetails?: readonly GameSummary[]
}
