import { type ReactElement, type Ref, useState } from 'react'
import type { FlatListProps } from 'react-native'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { FlatList } from '@/components/scroll/lists'
import { useRowsAhead } from '@/components/scroll/useRowsAhead'
import { listContent } from '@/platform/views/longList'
import type { Paging } from '@/util/paging'
import { LoadFailure } from '../loadFailure/LoadFailure'

type PassedOn<Item> = Pick<
  FlatListProps<Item>,
  | 'data'
  | 'extraData'
  | 'keyExtractor'
  | 'ListEmptyComponent'
  | 'onContentSizeChange'
  | 'onLayout'
  | 'renderItem'
  | 'testID'
>

interface Props<Item> extends PassedOn<Item> {
  readonly failureText: string
  readonly header: ReactElement
  readonly onEndReached: () => void
  readonly onRefresh: () => void
  readonly paging: Paging
  readonly ref?: Ref<FlatList<Item>>
}

const KEPT_PLACE = { autoscrollToTopThreshold: 10, minIndexForVisible: 1 }

/** A list that loads more rows at its end, and shows failures where rows are missing. */
export const PagedList = <Item,>({
  failureText,
  header,
  onEndReached,
  onRefresh,
  paging: { failed, loading },
  ...list
}: Props<Item>) => {
  // Loads that the screen starts by itself don't show the spinner at the top.
  const [isPulled, setPulled] = useState(false)
  if (isPulled && loading !== 'first') setPulled(false)
  const pull = () => {
    setPulled(true)
    onRefresh()
  }
  return (
    <FlatList
      {...list}
      {...useRowsAhead(3)}
      // `listContent` only suits rows. The view that replaces an empty list needs the usual layout.
      contentContainerStyle={list.data?.length ? listContent : undefined}
      ListFooterComponent={
        failed === 'next' ? (
          <LoadFailure onPress={onEndReached} text={failureText} />
        ) : (
          <LoadingFooter loading={loading !== null} />
        )
      }
      ListHeaderComponent={
        <>
          {header}
          {failed === 'first' ? <LoadFailure onPress={pull} text={failureText} /> : null}
        </>
      }
      // The cards that fill a phone.
      initialNumToRender={4}
      // New rows at the top don't move the one being read, unless the list is scrolled to its top.
      maintainVisibleContentPosition={KEPT_PLACE}
      // The rows take long to draw. Larger batches would make scrolling stutter.
      maxToRenderPerBatch={2}
      onEndReached={onEndReached}
      onRefresh={pull}
      refreshing={isPulled && loading === 'first' && Boolean(list.data?.length)}
    />
  )
}
