import type { RosterPlayerSlot } from '@/domain/roster/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

/** League id → team id → week → roster. */
export type TeamRosters = ById<ById<ById<readonly RosterPlayerSlot[]>>>

export interface TeamRosterState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly teamRosters?: TeamRosters | undefined
  /** Number of changes since the app's start or the last sign-out. */
  readonly changeCount?: number
}
