import { type ConnectedProps, connect } from 'react-redux'
import { isSalaryCapDraft } from '@/domain/draft/selectors'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { draftView } from '../frame/draftView'
import { NominatedPlayer } from './NominatedPlayer'
import { PickBar } from './PickBar'
import { TeamBar } from './TeamBar'

const connector = connect(
  draftView(() => ({ draftState }) => ({ isSalaryCap: isSalaryCapDraft(draftState) })),
  {},
)

interface OwnProps {
  /** Where a profile is opened from. */
  readonly analytics: Partial<ViewTrackingData>
  /** All picks in a row that follows the draft, instead of one cell for each team. */
  readonly scroll?: boolean
}

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** Stands above what a tab shows: whose turn it is or, in a salary-cap draft, who is for sale. */
export const BaseDraftToolbar = ({ analytics, isFocused, isSalaryCap, scroll }: Props) => {
  if (isSalaryCap) return <NominatedPlayer analytics={analytics} isFocused={isFocused} />
  return scroll ? <PickBar isFocused={isFocused} /> : <TeamBar isFocused={isFocused} />
}

export const DraftToolbar = withNavigationFocus(connector(BaseDraftToolbar))
