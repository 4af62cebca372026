/*
 * Shows a header button that clears the fan league search while at least one filter is active.
 * This is read from the query of the listed leagues in the store, so changes that are still
 * waiting to be sent don't count.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { HeaderTextButton } from '@/components/header/HeaderTextButton'
import type { RootState } from '@/store/types'
import { clearFilters, getDirectoryQuery, isFiltered } from '../directoryQuery'

const connector = connect(
  (state: RootState) => ({ isFiltered: isFiltered(getDirectoryQuery(state)) }),
  { clearFilters },
)

/** A button for the header of the filters. Hidden while no filter is active. */
export const BaseClearAllFiltersButton = (props: ConnectedProps<typeof connector>) =>
  props.isFiltered ? (
    <HeaderTextButton
      accessibilityLabel="Clear all"
      onPress={props.clearFilters}
      text="CLEAR ALL"
    />
  ) : null

export const ClearAllFiltersButton = connector(BaseClearAllFiltersButton)
