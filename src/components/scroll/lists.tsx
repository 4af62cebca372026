// The lists of the app's screens: their last rows can always be reached. Lists that go sideways, and
// those of sheets and dialogs, are the platform's own.
import type { Ref } from 'react'
import {
  type FlatListProps,
  FlatList as PlatformFlatList,
  ScrollView as PlatformScrollView,
  type ScrollViewProps,
} from 'react-native'
import { IsInList, useRoomAtEnd } from './roomAtEnd'
import { useTopOnTabPress } from './useTopOnTabPress'

export type Upright<Props> = Omit<Props, 'horizontal'>

export type FlatList<Item> = PlatformFlatList<Item>

export const FlatList = <Item,>(
  list: Upright<FlatListProps<Item>> & { readonly ref?: Ref<FlatList<Item>> | undefined },
) => {
  const ref = useTopOnTabPress(list.ref)
  const content = useRoomAtEnd(list.contentContainerStyle)
  return (
    <IsInList value>
      <PlatformFlatList {...list} contentContainerStyle={content} ref={ref} />
    </IsInList>
  )
}

export const ScrollView = (page: Upright<ScrollViewProps>) => {
  const ref = useTopOnTabPress()
  const content = useRoomAtEnd(page.contentContainerStyle)
  return (
    <IsInList value>
      <PlatformScrollView {...page} contentContainerStyle={content} ref={ref} />
    </IsInList>
  )
}
