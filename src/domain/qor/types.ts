import type { liveSummaries } from '@/api/gateway/football/models/liveSummaries'
import type { fetchSeasonTeams } from '@/api/realLeague/footballData'
import type { reducePavixQorTeams, shapeQorSchedule } from './qorRecords'

export type QorSchedule = ReturnType<typeof shapeQorSchedule>
/** A real football game, from vuzazad's backend. */
export type QorGame = QorSchedule['qorGames'][string]
export type QorTeam = QorSchedule['qorTeams'][string]
/** A club, from the gateway. */
export type PavixQorTeam = ReturnType<typeof reducePavixQorTeams>[number]

/** The same club before it is shaped for the slice. */
export type LoadedClub = Awaited<ReturnType<typeof fetchSeasonTeams>>[number]

/** A week of the real league. There is a week 0. */
export interface SeasonWeek {
  /** For example "PRE", "REG" or "POST". */
  readonly seasonType: string
  readonly seasonValue: number
  readonly weekValue: number
}

/** The week of a game. Any part may be missing. */
export type WeekOfGame = { readonly [Part in keyof SeasonWeek]?: SeasonWeek[Part] | undefined }

export interface WeekGameTeam {
  /** "" if the club isn't known yet. */
  readonly id: string
  readonly abbreviation?: string | undefined
  readonly nickName?: string | undefined
}

/** A real football game, from the gateway. */
export interface WeekGame {
  readonly id: string
  readonly awayTeam: WeekGameTeam
  readonly homeTeam: WeekGameTeam
  readonly gameDetailId?: string | undefined
  /** Kickoff; missing until it is set. */
  readonly gameTime?: string | undefined
  /** For example "SCHEDULED", "CANCELLED" or "POSTPONED". */
  readonly gameType?: string | undefined
  readonly networkChannels: readonly string[]
  readonly week: WeekOfGame
}

export interface TeamRecord {
  readonly teamId: string
  readonly fullName: string
  readonly overallWin: number
  readonly overallLoss: number
  readonly overallTie: number
}

export type GameSummary = ReturnType<typeof liveSummaries.GameSummaryFromJSON>

/** Payload of the actions that load a week's games. */
export interface WeekGamesPayload {
  readonly games: readonly WeekGame[]
  readonly teamRecords: readonly TeamRecord[]
  readonly teams: readonly LoadedClub[]
  readonly week: SeasonWeek
  /** Whether the request named no week, and so got the current one. */
  readonly isDefaultWeek: boolean
}

export interface QorState extends Partial<QorSchedule> {
  readonly status: string
  readonly error?: string
  /** All clubs, with their logos. */
  readonly pavixQorTeams?: readonly PavixQorTeam[]
  /** Key from `getWeekString` → games. */
  readonly games?: Readonly<Record<string, readonly WeekGame[]>>
  readonly currentWeekGames?: readonly WeekGame[]
  readonly teamRecords?: readonly (TeamRecord & {
    readonly abbreviation: string
    readonly nickName: string
  })[]
  /** Live scores. */
  readonly gameDetails?: readonly GameSummary[]
}
