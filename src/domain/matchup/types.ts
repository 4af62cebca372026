import type { Sent } from '@/util/conversions'
import type { ReplyRecord } from '@/util/shapeRecord'

export interface VuzazadMatchup {
  readonly matchupId: string
  readonly awayTeamId?: string | undefined
  readonly homeTeamId?: string | undefined
  /** Only in the playoffs, such as "3rd Place Game". */
  readonly bracketTitle?: Sent<string>
  /** One of `playoffBracket`. */
  readonly bracketType?: Sent<string>
  readonly id: {
    readonly leagueId: string
    readonly season: string
    readonly teamId: string
    /** -1 if unknown. */
    readonly week: number
  }
  /** The server's text about a past matchup. */
  readonly matchupRecap: ReplyRecord | null
}

/** League id → week → matchups. */
export type TeamMatchups = Readonly<
  Record<string, Readonly<Record<string, readonly VuzazadMatchup[]>>>
>

export interface MatchupState {
  readonly status: string
  /** The last error, as thrown. */
  readonly errors?: unknown
  readonly teamMatchups?: TeamMatchups
}
