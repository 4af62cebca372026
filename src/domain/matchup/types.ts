import type { Sent } from '@/util/conversions'
import type { ReplyRecord } from '@/util/shapeRecord'

/** Two teams of a league that play each other in a week. */
export interface VuzazadMatchup {
  readonly matchupId: string
  readonly awayTeamId?: string | undefined
  readonly homeTeamId?: string | undefined
  /** The playoffs' own title, such as "3rd Place Game". */
  readonly bracketTitle?: Sent<string>
  /** One of `playoffBracket`. */
  readonly bracketType?: Sent<string>
  readonly id: {
    readonly leagueId: string
    readonly season: string
    readonly teamId: string
    /** -1 for a matchup of no week. */
    readonly week: number
  }
  /** The server's account of a past matchup. */
  readonly matchupRecap: ReplyRecord | null
}

/** League → week → its matchups. */
export type TeamMatchups = Readonly<
  Record<string, Readonly<Record<string, readonly VuzazadMatchup[]>>>
>

export interface MatchupState {
  readonly status: string
  /** The last failure as it was thrown. */
  readonly errors?: unknown
  readonly teamMatchups?: TeamMatchups
}
