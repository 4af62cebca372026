import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserId } from '@/auth/userSelectors'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { SortableList } from '@/components/sortableList/SortableList'
import { useSavedOrder } from '@/components/sortableList/useSavedOrder'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { useLoad } from '@/navigation/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import { LeagueRow } from './LeagueRow'
import { loadLeagues, saveLeaguesOrder } from './leaguesOrder'

/** The user's leagues by id, each with the user's team, and the order in which home shows them. */
const getLeagueRows = memoize(
  (leagueState: RootState['leagueState'], userState: RootState['userState']) => {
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
