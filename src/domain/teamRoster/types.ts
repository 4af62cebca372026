import type { RosterPlayerSlot } from '@/domain/roster/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

/** League → team → week → its entries. */
export type TeamRosters = ById<ById<ById<readonly RosterPlayerSlot[]>>>

export interface TeamRosterState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly teamRosters?: TeamRosters | undefined
}
