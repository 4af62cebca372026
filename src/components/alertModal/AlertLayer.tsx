/*
 * Draws one open alert as a modal layer with a text that can scroll, its buttons and a dark
 * backdrop. It holds no state of its own: whether it is visible follows from `dismissed` in
 * `openAlerts`. A press on a button or the backdrop, or a close request from the layer, goes
 * through `close`, which marks the alert there and then calls the matching callback. The layer
 * stays mounted during the fade, until `openAlerts` removes the alert.
 */
import { useId } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { Layer } from '@/platform/views/layer'
import { Button } from '../button/Button'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { rgba } from '../theme/rgba'
import { type OpenAlert, openAlerts } from './openAlerts'

/**
 * The button texts serve as React keys, so they must differ within one alert.
 */
export const AlertLayer = ({ alert }: { readonly alert: OpenAlert }) => {
  const { buttons, dismissed, id, message, options, title } = alert
  // Links the layer to its title and message as its description. Several alerts can be open at
  // once, and each needs an id of its own.
  const textId = useId()

  const close = (tell: (() => void) | undefined) => {
    // Ignores presses while the alert fades out.
    if (dismissed) return
    // Comes before the callback, so the alert is already marked as dismissed when the callback
    // opens another one or throws.
    openAlerts.dismiss(id)
    tell?.()
  }
  // Undefined for an uncancelable alert, which both takes `onClose` from the layer and disables
  // the backdrop. The buttons call `close` themselves and still work.
  const leave = options.uncancelable ? undefined : () => close(options.onDismiss)

  return (
    <Layer
      accessibilityLabel="Alert Modal"
      animationType="fade"
      aria-describedby={textId}
      onClose={leave}
      staysOnBack
      transparent
      visible={!dismissed}
    >
      <View style={styles.layer}>
        <View style={styles.box}>
          <ScrollView contentContainerStyle={styles.lines} id={textId} style={styles.text}>
            <Text accessibilityRole="header" sentences style={styles.title}>
              {title}
            </Text>
            {message ? (
              <Text sentences style={styles.message}>
                {message}
              </Text>
            ) : null}
          </ScrollView>
          {buttons.map(({ onPress, style, text }) => (
            <View key={text} style={styles.button}>
              <Button
                accessibilityLabel={text}
                onPress={() => close(onPress)}
                tertiary={style === 'tertiary'}
                text={style === 'text'}
              >
                {text}
              </Button>
            </View>
          ))}
        </View>
        {/* Drawn behind the box but placed after it, so that Tab reaches the buttons first.
            Android's screen reader begins with the lowest view, so it is told to skip this one. */}
        <Pressable
          accessibilityLabel="Dismiss Modal"
          accessibilityRole="button"
          disabled={!leave}
          importantForAccessibility="no"
          onPress={() => leave?.()}
          style={styles.backdrop}
        />
      </View>
    </Layer>
  )
}

/**
 * The box can't outgrow the padded layer. In a long alert only `text` shrinks and scrolls, while
 * the buttons keep their height. In a short one `flexGrow: 0` keeps the text area no taller than
 * its content.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: 16 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: rgba(COLORS.BLACK, 0.72), zIndex: -1 },
  box: {
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    maxHeight: '100%',
    maxWidth: NARROW_CONTAINER_MAX_WIDTH,
    padding: 24,
    width: '100%',
  },
  text: { flexGrow: 0, flexShrink: 1 },
  // Letters are taller than their lines. Without this, a short text scrolls and takes the focus.
  lines: { overflow: 'hidden' },
  title: {
    ...LETTERING.heading,
    letterSpacing: 0.6,
    minHeight: 28,
  },
  message: { letterSpacing: 0.5, lineHeight: 20 },
  button: { marginTop: 16 },
})
