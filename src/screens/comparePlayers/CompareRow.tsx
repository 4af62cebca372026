import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Path, Svg } from '@/platform/views/svg'

interface Props<Value extends object> {
  /** Draws one player's value; `dim` marks the worse one. */
  readonly Component: ComponentType<Value & { readonly dim: boolean }>
  /** Positive if the right player's value is better, negative if the left one's is. */
  readonly diff?: number | undefined
  /** A string gets an arrow that points at the better value. Other elements get none. */
  readonly label: ReactNode
  readonly maxLabelHeight?: number | undefined
  /** The left player's value, then the right one's. */
  readonly stats: readonly [Value, Value]
}

/** A row that compares one value of the two players. */
export const CompareRow = <Value extends object>({
  Component,
  diff = 0,
  label,
  maxLabelHeight,
  stats: [left, right],
}: Props<Value>) => {
  const isLeftBetter = diff < 0
  const isRightBetter = diff > 0
  return (
    <View style={styles.row}>
      <Component {...left} dim={isRightBetter} />
      {typeof label === 'string' ? (
        <View style={[styles.label, { maxHeight: maxLabelHeight }]}>
          <Arrow isShown={isLeftBetter} path="M8 0 L0 4 L8 8 Z" />
          <Text style={styles.labelText}>{label}</Text>
          <Arrow isShown={isRightBetter} path="M0 0 L8 4 L0 8 Z" />
        </View>
      ) : (
        label
      )}
      <Component {...right} dim={isLeftBetter} />
    </View>
  )
}

/** Points at the better value. A hidden arrow keeps its space, so that the label doesn't move. */
const Arrow = ({ isShown, path }: { readonly isShown: boolean; readonly path: string }) => (
  <Svg height={8} viewBox="0 0 8 8" width={8}>
    <Path d={path} fill={isShown ? COLORS.SILVER : COLORS.TRANSPARENT} />
  </Svg>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: 16 },
  label: { alignItems: 'center', flexDirection: 'row', marginHorizontal: 7, width: 112 },
  labelText: {
    ...LETTERING.finePrint,
    color: COLORS.SCORPION,
    flex: 1,
    fontFamily: LETTERING.strongCaption.fontFamily,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
})
