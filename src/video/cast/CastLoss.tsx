/*
 * Shows a message for six seconds after `caster` reports a loss, then removes itself. The text
 * lives in one state value: the listener fills it, the timer empties it, and an empty value draws
 * nothing.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { caster } from '@/platform/services/casting/caster'
import { readAsAlert } from '@/platform/system/screenReader'

/** In ms. */
const TIME_TO_READ = 6000

/** Shows briefly why a video has returned from the television. */
export const CastLoss = () => {
  const [message, setMessage] = useState('')
  // What `onLost` returns becomes the effect's cleanup, so listening ends with the component.
  useEffect(() => caster.onLost(setMessage), [])
  useEffect(() => {
    if (!message) return
    const end = setTimeout(() => setMessage(''), TIME_TO_READ)
    // A different message cancels the old timer and gets its full time; the same text again
    // changes no state, so the first timer runs on.
    return () => clearTimeout(end)
  }, [message])
  if (!message) return null
  return (
    <View pointerEvents="none" style={styles.place}>
      <Text {...readAsAlert} style={styles.message}>
        {`${message} Your video continues here.`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  message: {
    backgroundColor: THEME_COLORS.BLACK_MENU_BACKGROUND,
    borderRadius: 8,
    color: THEME_COLORS.WHITE,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 8,
    textAlign: 'center',
  },
  place: { alignItems: 'center', left: 16, position: 'absolute', right: 16, top: 64 },
})
