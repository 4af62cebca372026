/*
 * Lays its children over the top of the surrounding view at full width; being absolute, it doesn't
 * push down what lies beneath.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '../theme/colors'

type Props = PropsWithChildren<{ readonly urgent?: boolean }>

/** A bar at the top of a screen. */
export const Banner = ({ children, urgent = false }: Props) => (
  <View style={[styles.banner, urgent && styles.urgent]} testID="banner">
    {children}
  </View>
)

/**
 * `urgent` comes second in the style array, so its colour replaces the banner's.
 */
const styles = StyleSheet.create({
  banner: { backgroundColor: COLORS.MINE_SHAFT, position: 'absolute', top: 0, width: '100%' },
  urgent: { backgroundColor: COLORS.TRINIDAD },
})
