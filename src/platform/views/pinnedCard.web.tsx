import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import type { PinnedCardProps } from './pinnedCard'

/**
 * The browser itself keeps the card in place: scripts lag behind its scrolling. The card stays at
 * the top for as long as its room lasts, and moves up with that until the room stays as well.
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
