import { type PropsWithChildren, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** As wide as most of what is shown, until that has been measured. */
const WIDTH = 136

interface Props {
  /** Where the thumb is on its way, and how long that is. */
  readonly at: number
  readonly length: number
}

/** Centred over the thumb, but never past the ends of its way. */
export const AboveThumb = ({ at, children, length }: PropsWithChildren<Props>) => {
  const [width, setWidth] = useState(WIDTH)
  const left = Math.max(0, Math.min(at - width / 2, length - width))
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      pointerEvents="none"
      style={[styles.column, { left }]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', bottom: '50%', marginBottom: 20, position: 'absolute' },
})
