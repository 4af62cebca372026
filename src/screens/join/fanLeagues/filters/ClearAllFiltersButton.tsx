import { type ConnectedProps, connect } from 'react-redux'
import { HeaderTextButton } from '@/components/header/HeaderTextButton'
import type { RootState } from '@/store/types'
import { getDirectoryQuery, isFiltered, listAllLeagues } from '../directoryQuery'

const connector = connect(
  (state: RootState) => ({ isFiltered: isFiltered(getDirectoryQuery(state)) }),
  { listAllLeagues },
)

/** At the end of the filters' bar, as long as there is something to clear. */
export const BaseClearAllFiltersButton = (props: ConnectedProps<typeof connector>) =>
  props.isFiltered ? (
    <HeaderTextButton
      accessibilityLabel="Clear all"
      onPress={props.listAllLeagues}
      text="CLEAR ALL"
    />
  ) : null

export const ClearAllFiltersButton = connector(BaseClearAllFiltersButton)
