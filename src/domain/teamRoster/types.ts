import type { RosterPlayerSlot } from '@/domain/roster/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

/** League id → team id → week → roster. */
export type TeamRosters = ById<ById<ById<readonly RosterPlayerSlot[]>>>

/** A changed roster. After a trade, all of the league's teams and weeks count as changed. */
export interface RosterChange {
  readonly leagueId: string
  readonly teamId?: string
  readonly week?: string
}

export interface TeamRosterState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly teamRosters?: TeamRosters | undefined
  /** All changes since the app's start or the last sign-out, newest last. */
  readonly changes?: readonly RosterChange[]
}
