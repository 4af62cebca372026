/*
 * Lets the user drag their leagues into the order that home uses. The store supplies the leagues
 * by id and a list of ids; `useSavedOrder` takes both, along with the thunk that saves, and hands
 * back the order to draw. Loading depends on the focus of the screen. Since a drag and a page
 * scroll are the same gesture, the page stops scrolling when a row starts to move.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { SortableList } from '@/components/sortableList/SortableList'
import { useSavedOrder } from '@/components/sortableList/useSavedOrder'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { useLoad } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { memoize } from '@/util/memoize'
import { LeagueRow } from './LeagueRow'
import { loadLeagues, saveLeaguesOrder } from './leaguesOrder'

/** The user's leagues with the user's teams, and their order on home. */
const getLeagueRows = memoize(
  (leagueState: RootState['leagueState'], userState: RootState['userState']) => {
    // JavaScript objects list integer-like keys in ascending order, so leagues 7 and 3 would come
    // out of `items` as 3, 7. The separate `order` keeps 7, 3. Both values are new at each run;
    // without the memo, `connect` would see changed props after every store update.
    const own = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    return {
      items: Object.fromEntries(own.map((leagueTeam) => [leagueTeam.league.id, leagueTeam])),
      order: own.map(({ league }) => league.id),
    }
  },
  Object.is,
)

const connector = connect(
  ({ leagueState, userState }: RootState) => getLeagueRows(leagueState, userState),
  { loadLeagues, saveLeaguesOrder },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** Changes the order of the leagues on home. */
export const BaseEditLeagueOrderScreen = ({ isFocused, items, ...props }: Props) => {
  const page = useRef<VirtualizedScrollViewHandle>(null)
  const { reload, status } = useLoad(isFocused, props.loadLeagues)
  // Goes through the ref to the scroll view instead of through state, so a drag can stop the page
  // without a render. While the page isn't mounted, the call does nothing.
  const letPageScroll = (scrollEnabled: boolean) => page.current?.setNativeProps({ scrollEnabled })
  const { onReleaseRow, order } = useSavedOrder({
    items,
    letPageScroll,
    order: props.order,
    save: props.saveLeaguesOrder,
  })

  // The spinner and the error both need an empty order. Once leagues are on screen, a running or
  // failed reload leaves them there.
  if (!order.length && status === 'loading') return <ScreenContainer loading />
  return (
    <ScreenContainer column containerStyle={styles.list} noPadding scroll scrollRef={page}>
      {!order.length && status === 'failed' ? (
        <LoadFailure onPress={reload} text="Couldn’t load leagues" />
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

export const EditLeagueOrderScreen = withNavigationFocus(connector(BaseEditLeagueOrderScreen))

// Each row has a margin of 4, so the space above and below the list is 16.
const styles = StyleSheet.create({ list: { paddingVertical: 12 } })
