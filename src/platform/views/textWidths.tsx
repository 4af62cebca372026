/*
 * Measures texts by drawing them invisibly. `getTextWidths` adds a measurement to a shared list,
 * which makes `TextWidthsHost` draw its texts. When all of them have reported their layout, the
 * measurement leaves the list and the waiting promise gets the widths. Until a `TextWidthsHost` is
 * mounted, the promise stays pending.
 */
import { useState, useSyncExternalStore } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { observed } from '@/util/observed'

export interface MeasuredFont {
  readonly fontFamily: string
  readonly fontSize: number
  readonly lineHeight: number
}

interface Measurement {
  readonly font: MeasuredFont
  readonly id: number
  readonly texts: ReadonlySet<string>
  readonly answer: (widths: ReadonlyMap<string, number>) => void
}

/**
 * Numbers the measurements, so that each has its own React key and can be found again for removal,
 * even if two ask for the same texts.
 */
let lastId = 0
const measurements = observed<readonly Measurement[]>([])

/** Measures the widths of texts, in points. */
export const getTextWidths = async (
  texts: readonly string[],
  font: MeasuredFont,
): Promise<readonly number[]> => {
  // Without texts there would be no layout event, and the promise would never be settled.
  if (!texts.length) return []
  const widths = await new Promise<ReadonlyMap<string, number>>((answer) => {
    // The set draws equal texts once, which also keeps their keys unique. For '102', '7', '102',
    // two texts are drawn, and the map below gives three widths.
    const asked = { answer, font, id: ++lastId, texts: new Set(texts) }
    // Sets a new array instead of changing the old one, since `useSyncExternalStore` recognizes a
    // change by identity.
    measurements.set([...measurements.get(), asked])
  })
  return texts.map((text) => widths.get(text) ?? 0)
}

/** Draws the texts of `getTextWidths` invisibly, to measure them. */
export const TextWidthsHost = () =>
  useSyncExternalStore(measurements.subscribe, measurements.get).map((measurement) => (
    <MeasuredTexts key={measurement.id} {...measurement} />
  ))

const MeasuredTexts = ({ answer, font, id, texts }: Measurement) => {
  // The map is filled in place and never set anew, so noting a width doesn't draw the texts again.
  const [widths] = useState(() => new Map<string, number>())
  const note = (text: string, width: number) => {
    widths.set(text, width)
    // Counts texts, not events: a second layout of the same text only replaces its width.
    if (widths.size < texts.size) return
    measurements.set(measurements.get().filter((waiting) => waiting.id !== id))
    answer(widths)
  }
  return (
    <View
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={styles.hidden}
    >
      {[...texts].map((text) => (
        <Text
          allowFontScaling={false}
          key={text}
          onLayout={({ nativeEvent: { layout } }) => note(text, layout.width)}
          style={font}
        >
          {text}
        </Text>
      ))}
    </View>
  )
}

/**
 * `alignItems` keeps each text as wide as its content. Stretched texts would all report the width
 * of the view.
 */
const styles = StyleSheet.create({
  hidden: {
    alignItems: 'flex-start',
    left: 0,
    opacity: 0,
    position: 'absolute',
    top: 0,
    // Wide enough to keep any text on one line.
    width: 4000,
  },
})
