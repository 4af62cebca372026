import type { ViewTrackingData } from '@/tracking/trackingData'

export interface DraftToolbarProps {
  /** Where a profile is opened from. */
  readonly analytics: Partial<ViewTrackingData>
  /** All picks in a row that follows the draft, instead of one cell for each team. */
  readonly scroll?: boolean
}

// The row of teams and the panel for offers are still to come.
export const DraftToolbar = (_props: DraftToolbarProps) => null
