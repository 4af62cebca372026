/*
 * Draws a row as a plain view or, with `onPress`, as a button. Two hooks turn the props into style
 * arrays, one for the row and one for the band that acts as its shadow. The band is an ordinary
 * view behind the row, drawn only if the row is both last and raised.
 */
import { type PropsWithChildren, useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  readonly onPress?: (() => void) | undefined
  /** Rounds the upper corners, for the first row. */
  readonly top?: boolean | undefined
  /** Rounds the lower corners, for the last row. */
  readonly bottom?: boolean | undefined
  readonly divider?: boolean | undefined
  /**
   * Part of the minimum height of 56. With 8 around a child 24 high, the sum is 40 and the row
   * stays at 56.
   */
  readonly paddingVertical?: number | undefined
  readonly backgroundColor?: string | undefined
  /** Draws a shadow below a last row that isn't in a card. */
  readonly bottomRaised?: boolean | undefined
  readonly shadowColor?: string | undefined
  readonly shadowOpacity?: number | undefined
  readonly shadowOffset?: { readonly height?: number; readonly width?: number } | undefined
}

/**
 * Applies only if no offset is passed. An offset with just a `width` gets a height of 0, not 2.
 */
const BAND_BELOW = { height: 2, width: 0 }

/**
 * The band is as large as the row and is moved by the offset: with the default, `top: 2` leaves 2
 * showing below. The offset is split into numbers so that a new but equal object doesn't rebuild
 * the styles.
 */
const useShadowBand = ({
  shadowColor = COLORS.BLACK,
  shadowOpacity = 0.16,
  shadowOffset: { height = 0, width = 0 } = BAND_BELOW,
}: Props) =>
  useMemo(
    () => [
      styles.raised,
      { backgroundColor: rgba(shadowColor, shadowOpacity) },
      height > 0 ? { top: height } : { bottom: height },
      width > 0 ? { left: width } : { right: width },
    ],
    [height, shadowColor, shadowOpacity, width],
  )

/**
 * The colour and padding come last and win over the fixed styles. All dependencies are plain
 * values, so equal props return the same array.
 */
const useRow = ({
  backgroundColor = COLORS.WHITE,
  bottom = false,
  divider = false,
  paddingVertical = 0,
  top = false,
}: Props) =>
  useMemo(
    () => [
      styles.row,
      bottom && styles.bottom,
      divider && styles.divider,
      top && styles.top,
      { backgroundColor, paddingVertical },
    ],
    [backgroundColor, bottom, divider, paddingVertical, top],
  )

/** A row of a card or a list. Its children are side by side. */
export const ListItem = ({ children, ...look }: PropsWithChildren<Props>) => {
  // Both hooks run even when no band is drawn, since React needs the same hooks in each render.
  const band = useShadowBand(look)
  const row = useRow(look)
  const { bottom, bottomRaised, onPress } = look
  // The band comes first, so the row is painted over it.
  const content = (
    <>
      {bottom && bottomRaised ? <View style={band} testID="listItemShadow" /> : null}
      <View style={row}>{children}</View>
    </>
  )
  // Gaining or losing `onPress` changes the outer element's type, so React mounts the children
  // anew and they lose their state.
  if (typeof onPress !== 'function') {
    return (
      <View style={styles.container} testID="listItemWithoutOnPress">
        {content}
      </View>
    )
  }
  // The wrapped handler keeps the press event from reaching `onPress` as an argument.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress()}
      style={styles.container}
      testID="listItemWithOnPress"
    >
      {content}
    </Pressable>
  )
}

/**
 * Shared by the row and the band, so that the shadow's corners follow the row's.
 */
const CORNER = 8

const styles = StyleSheet.create({
  container: { position: 'relative' },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
    width: '100%',
  },
  top: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  bottom: { borderBottomLeftRadius: CORNER, borderBottomRightRadius: CORNER },
  divider: { borderBottomColor: rgba(COLORS.BLACK, 0.04), borderBottomWidth: 1 },
  raised: {
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    height: '100%',
    position: 'absolute',
    width: '100%',
  },
})
