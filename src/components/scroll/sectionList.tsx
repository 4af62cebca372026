// `SectionList` has a file of its own, because the app's first view doesn't need it.
import {
  type DefaultSectionT,
  SectionList as PlatformSectionList,
  type SectionListProps,
} from 'react-native'
import type { Upright } from './lists'
import { IsInList, useSpaceAtEnd } from './spaceAtEnd'
import { useTopOnTabPress } from './useTopOnTabPress'

export const SectionList = <Item, Section = DefaultSectionT>(
  list: Upright<SectionListProps<Item, Section>>,
) => {
  const ref = useTopOnTabPress()
  const content = useSpaceAtEnd(list.contentContainerStyle)
  return (
    <IsInList value>
      <PlatformSectionList
        keyboardShouldPersistTaps="handled"
        {...list}
        contentContainerStyle={content}
        ref={ref}
      />
    </IsInList>
  )
}
