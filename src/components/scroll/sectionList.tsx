// Apart from the other lists, since the first view does without it.
import {
  type DefaultSectionT,
  SectionList as PlatformSectionList,
  type SectionListProps,
} from 'react-native'
import type { Upright } from './lists'
import { IsInList, useRoomAtEnd } from './roomAtEnd'
import { useTopOnTabPress } from './useTopOnTabPress'

export const SectionList = <Item, Section = DefaultSectionT>(
  list: Upright<SectionListProps<Item, Section>>,
) => {
  const ref = useTopOnTabPress()
  const content = useRoomAtEnd(list.contentContainerStyle)
  return (
    <IsInList value>
      <PlatformSectionList {...list} contentContainerStyle={content} ref={ref} />
    </IsInList>
  )
}
