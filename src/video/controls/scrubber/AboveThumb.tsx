import { type PropsWithChildren, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** Used until the real width has been measured. */
const WIDTH = 136

interface Props {
  /** Position of the thumb, and length of the line, both in points. */
  readonly at: number
  readonly length: number
}

/** Centres its children over the thumb, within the ends of the line. */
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
