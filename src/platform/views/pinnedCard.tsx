import type { PropsWithChildren } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { AnimatedNumber } from './pinnedColumn'

/** Distances that the page scrolls, in points. */
export interface CardPath {
  /** Until the card has reached the top. */
  readonly top: number
  /** While the card stays there whole. */
  readonly hold: number
  /** While the card closes, up to the part that stays in view. */
  readonly collapse: number
}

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
