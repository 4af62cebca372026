import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { SortableList } from '@/components/sortableList/SortableList'
import { useSavedOrder } from '@/components/sortableList/useSavedOrder'
import { useLoad } from '@/navigation/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { LeagueRow } from './LeagueRow'
import { getLeagueRows } from './leagueRows'
import { loadLeagues, saveLeaguesOrder } from './leaguesOrder'

const connector = connect(
  ({ leagueState, userState }: RootState) => getLeagueRows(leagueState, userState),
  { loadLeagues, saveLeaguesOrder },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** Puts the user's leagues in the order in which home shows them. */
export const BaseEditLeagueOrderScreen = ({ isFocused, items, ...props }: Props) => {
  const page = useRef<VirtualizedScrollViewHandle>(null)
  const { reload, status } = useLoad(isFocused, props.loadLeagues)
  const letPageScroll = (scrollEnabled: boolean) => page.current?.setNativeProps({ scrollEnabled })
  const { onReleaseRow, order } = useSavedOrder({
    items,
    letPageScroll,
    order: props.order,
    save: props.saveLeaguesOrder,
  })

  if (!order.length && status === 'loading') return <ScreenContainer loading />
  return (
    <ScreenContainer column containerStyle={styles.list} noPadding scroll scrollRef={page}>
      {!order.length && status === 'failed' ? (
        <LoadFailure onPress={reload} text="Error loading leagues" />
      ) : null}
      <SortableList
        items={items}
        onReleaseRow={onReleaseRow}
        order={order}
        renderRow={({ item: { league, team }, ...handle }) => (
          <LeagueRow
            {...handle}
            leagueName={league.name}
            onStartReorder={() => letPageScroll(false)}
            teamImageUrl={team.imageUrl}
            teamName={team.name}
          />
        )}
      />
    </ScreenContainer>
  )
}

export const EditLeagueOrderScreen = connector(withNavigationFocus(BaseEditLeagueOrderScreen))

// A row brings the other 4 of the 16 points.
const styles = StyleSheet.create({ list: { paddingVertical: 12 } })
