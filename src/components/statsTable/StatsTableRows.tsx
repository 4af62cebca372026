import type { FlatListProps } from 'react-native'
import { FlatList } from '@/components/scroll/lists'
import { useRowsAhead } from '@/components/scroll/useRowsAhead'
import { listedRows } from '@/platform/views/longList'
import { ROW_HEIGHT } from './statsTableStyles'

interface Props extends Pick<FlatListProps<string>, 'onViewableItemsChanged' | 'renderItem'> {
  readonly playerIds: readonly string[]
}

const keyOf = (playerId: string) => playerId
const placeOf = (_rows: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
})

export const StatsTableRows = ({ playerIds, ...list }: Props) => (
  <FlatList
    {...list}
    // The list draws rows as if it began at the top of the screen. It begins further down, so these
    // rows reach beyond the screen's end.
    {...useRowsAhead(1, 3)}
    data={playerIds}
    getItemLayout={placeOf}
    // Few rows at first, so that the screen appears sooner. The others follow at once.
    initialNumToRender={4}
    keyExtractor={keyOf}
    maxToRenderPerBatch={2}
    nestedScrollEnabled
    removeClippedSubviews={false}
    style={listedRows(ROW_HEIGHT * playerIds.length)}
  />
)
