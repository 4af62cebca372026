/*
 * Wraps its children in a button that opens a bubble of texts or other nodes next to them. A press
 * measures where the button is in the window, and the result, kept in `place`, both opens the
 * bubble and positions it. The bubble lies in a layer above a "Close" area that fills it, so a
 * press on the bubble itself doesn't reach that area.
 */
import { type PropsWithChildren, type ReactNode, useContext, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { shadow } from '@/components/theme/shadow'
import { fingertip } from '@/platform/views/fingertip'
import { Layer } from '@/platform/views/layer'

interface Props {
  readonly accessibilityLabel: string
  readonly content: ReactNode | readonly ReactNode[]
}

const MAX_WIDTH = 450
/**
 * Space kept free at the right of the window. In a window 800 wide, a bubble starts at 800 - 16 -
 * 450 = 334 at most; in one 400 wide, that would be -66, so it starts at 0.
 */
const EDGE = 16

/** The left edge of a bubble, so that it fits into the window even at full width. */
export const getBubbleLeft = (left: number, windowWidth: number) =>
  Math.max(0, Math.min(left, windowWidth - EDGE - MAX_WIDTH))

/** A press on `children` opens a bubble with `content`. A press beside the bubble closes it. */
export const Tooltip = ({ accessibilityLabel, children, content }: PropsWithChildren<Props>) => {
  const { window } = useContext(LayoutContext)
  const trigger = useRef<View>(null)
  const [place, setPlace] = useState<{ readonly left: number; readonly top: number } | null>(null)
  // Measured at each press, because scrolling or a rotation may have moved the button since the
  // last one. The bubble appears once the measurement has come back.
  const open = () =>
    trigger.current?.measureInWindow((x, top) =>
      setPlace({ left: getBubbleLeft(x, window.width), top }),
    )
  const close = () => setPlace(null)
  // A single node becomes a list of one. Strings serve as their own React keys below, so they
  // should differ within one `content`.
  const items: readonly ReactNode[] = Array.isArray(content) ? content : [content]
  return (
    <>
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        aria-expanded={place !== null}
        {...fingertip({ height: 24, width: 24 })}
        onPress={open}
        ref={trigger}
      >
        {children}
      </Pressable>
      {place ? (
        <Layer
          accessibilityLabel={accessibilityLabel}
          animationType="fade"
          onClose={close}
          transparent
        >
          <Pressable
            accessibilityLabel="Close"
            accessibilityRole="button"
            onPress={close}
            style={StyleSheet.absoluteFill}
          />
          <View style={[styles.bubble, place]}>
            {items.map((item, index) =>
              typeof item === 'string' ? (
                <Text key={item} style={styles.text}>
                  {item}
                </Text>
              ) : (
                <View key={String(index)}>{item}</View>
              ),
            )}
          </View>
        </Layer>
      ) : null}
    </>
  )
}

/**
 * `place.top` is the top of the button, and `marginTop` moves the bubble 20 below it: a button at
 * 100 gets its bubble at 120.
 */
const styles = StyleSheet.create({
  bubble: {
    ...shadow({ opacity: 0.24, radius: 4, shadowOnAllSides: true }),
    backgroundColor: COLORS.SCORPION,
    borderRadius: 4,
    gap: 8,
    marginTop: 20,
    maxWidth: MAX_WIDTH,
    padding: 12,
    position: 'absolute',
  },
  text: { ...LETTERING.text, color: COLORS.WHITE },
})
