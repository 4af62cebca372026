import { type PropsWithChildren, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { hasMotion } from '@/platform/system/motion'

interface Props {
  /** The distance by which this row is dragged; null for the others. */
  readonly dragged: Animated.Value | null
  /** The distance by which the row makes way for the dragged one; null if none is dragged. */
  readonly shift: number | null
  readonly onHeight: (height: number) => void
}

/** A row that makes way when another is dragged past it. */
export const SortableRow = ({ children, dragged, onHeight, shift }: PropsWithChildren<Props>) => {
  const [offset] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (shift === null || !hasMotion()) offset.setValue(shift ?? 0)
    else Animated.timing(offset, { duration: 150, toValue: shift, useNativeDriver: false }).start()
  }, [offset, shift])
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      // No offset after a drag, so that the new order shows at once.
      style={[
        shift !== null && { transform: [{ translateY: dragged ?? offset }] },
        dragged && styles.dragged,
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ dragged: { zIndex: 1 } })
