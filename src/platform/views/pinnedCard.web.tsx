import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import type { PinnedCardProps } from './pinnedCard'

/**
 * Keeps a card at the top with CSS `position: sticky`, since scripts lag behind the browser's
 * scrolling. The card is sticky inside a sticky box (`room`), so that it first stays whole and then
 * collapses.
 */
export const PinnedCard = ({ children, head, path }: PropsWithChildren<PinnedCardProps>) => {
  const { collapse, hold } = path
  const room: object = { marginBottom: -hold, position: 'sticky', top: -head - hold - collapse }
  const card: object = { position: 'sticky', top: -head }
  return (
    <View pointerEvents="box-none" style={[room, { zIndex: 1 }]}>
      <View style={card}>{children}</View>
      <View pointerEvents="none" style={{ height: hold }} />
    </View>
  )
}
