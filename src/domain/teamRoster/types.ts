import type { RosterPlayerSlot } from '@/domain/roster/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

/** League → team → week → its entries. */
export type TeamRosters = ById<ById<ById<readonly RosterPlayerSlot[]>>>

/** What the league has changed: a team's week, or any team and week of a league that trades. */
export interface RosterChange {
  readonly leagueId: string
  readonly teamId?: string
  readonly week?: string
}

export interface TeamRosterState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly teamRosters?: TeamRosters | undefined
  /** Since the start, the newest last. */
  readonly changes?: readonly RosterChange[]
}
