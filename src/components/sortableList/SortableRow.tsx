import { type PropsWithChildren, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { hasMotion } from '@/platform/system/motion'

interface Props {
  /** How far the finger has dragged this row; null for the others. */
  readonly dragged: Animated.Value | null
  /** How far the row gives way to another one; null while none is dragged. */
  readonly shift: number | null
  readonly onHeight: (height: number) => void
}

/** Gives way to a neighbour that is dragged past it. */
export const SortableRow = ({ children, dragged, onHeight, shift }: PropsWithChildren<Props>) => {
  const [offset] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (shift === null || !hasMotion()) offset.setValue(shift ?? 0)
    else Animated.timing(offset, { duration: 150, toValue: shift, useNativeDriver: false }).start()
  }, [offset, shift])
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      // At rest it has no offset at all, so that the new order shows at one blow.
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
