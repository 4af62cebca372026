import type { PropsWithChildren } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import type { CardPath } from './cardMotion'

export interface PinnedCardProps {
  /** How much of the card scrolls away before it stays. */
  readonly head: number
  readonly path: CardPath
  /** How far the card has moved down its page. */
  readonly shift: AnimatedNumber
}

/** Keeps a card in view above the page that scrolls beneath it. */
export const PinnedCard = ({ children, shift }: PropsWithChildren<PinnedCardProps>) => (
  <Animated.View style={[styles.card, { transform: [{ translateY: shift }] }]}>
    {children}
  </Animated.View>
)

const styles = StyleSheet.create({ card: { zIndex: 1 } })
