// The vertical lists of the app's screens. Their last row can be scrolled clear of a docked video,
// and a tap on a control reaches it while the keyboard is open.
// Horizontal lists and those of sheets and dialogs come directly from `react-native`.
import type { Ref } from 'react'
import {
  type FlatListProps,
  FlatList as PlatformFlatList,
  ScrollView as PlatformScrollView,
  type ScrollViewProps,
} from 'react-native'
import { IsInList, useSpaceAtEnd } from './spaceAtEnd'
import { useTopOnTabPress } from './useTopOnTabPress'

export type Upright<Props> = Omit<Props, 'horizontal'>

export type FlatList<Item> = PlatformFlatList<Item>

export const FlatList = <Item,>(
  list: Upright<FlatListProps<Item>> & { readonly ref?: Ref<FlatList<Item>> | undefined },
) => {
  const ref = useTopOnTabPress(list.ref)
  const content = useSpaceAtEnd(list.contentContainerStyle)
  return (
    <IsInList value>
      <PlatformFlatList
        keyboardShouldPersistTaps="handled"
        {...list}
        contentContainerStyle={content}
        ref={ref}
      />
    </IsInList>
  )
}

export const ScrollView = (page: Upright<ScrollViewProps>) => {
  const ref = useTopOnTabPress()
  const content = useSpaceAtEnd(page.contentContainerStyle)
  return (
    <IsInList value>
      <PlatformScrollView
        keyboardShouldPersistTaps="handled"
        {...page}
        contentContainerStyle={content}
        ref={ref}
      />
    </IsInList>
  )
}
