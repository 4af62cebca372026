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
  /** The screen's analytics data, for player profiles that open from here. */
  readonly analytics: Partial<ViewTrackingData>
  /** Shows a row of all picks, which scrolls to the current one. Default: a cell for each team. */
  readonly scroll?: boolean
}

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** Shows whose turn it is or, in a salary-cap draft, the nominated player. */
export const BaseDraftToolbar = ({ analytics, isFocused, isSalaryCap, scroll }: Props) => {
  if (isSalaryCap) return <NominatedPlayer analytics={analytics} isFocused={isFocused} />
  return scroll ? <PickBar isFocused={isFocused} /> : <TeamBar isFocused={isFocused} />
}

export const DraftToolbar = withNavigationFocus(connector(BaseDraftToolbar))
