import type { PropsWithChildren } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { AnimatedNumber } from './pinnedColumn'

/** Scroll distances of the page, in points. */
export interface CardPath {
  /** While the whole card stays at the top. */
  readonly hold: number
  /** While the card collapses to the part that stays visible. */
  readonly collapse: number
}

export interface PinnedCardProps {
  /** How much of the card scrolls away before it sticks. Negative if it sticks below a header. */
  readonly head: number
  readonly path: CardPath
  /** How far the card has moved down the page. */
  readonly shift: AnimatedNumber
}

/** Keeps a card at the top while the page scrolls below it. */
export const PinnedCard = ({ children, shift }: PropsWithChildren<PinnedCardProps>) => (
  <Animated.View style={[styles.card, { transform: [{ translateY: shift }] }]}>
    {children}
  </Animated.View>
)

const styles = StyleSheet.create({ card: { zIndex: 1 } })
