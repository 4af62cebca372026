/*
 * Shows a message once it has been mounted for three seconds. `SplashScreen` removes it when the
 * start has an outcome, so a quick start never shows it.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'

/** In ms. Most starts take less. */
const USUAL_START = 3000

/** Says "Connecting…" at the bottom of the screen when the start takes long. */
export const Connecting = () => {
  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    // The time counts from mounting. If the start ends sooner, the cleanup stops the timer.
    const timer = setTimeout(() => setSlow(true), USUAL_START)
    return () => clearTimeout(timer)
  }, [])
  // The live region is there from the beginning, so that screen readers can announce the text when
  // it is added. Touches pass through, because home may already be in use beneath it.
  return (
    <View aria-live="polite" pointerEvents="none" style={styles.place}>
      {isSlow ? <Text style={styles.text}>{i18nService.t('welcome.connecting')}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', bottom: 96, left: 0, position: 'absolute', right: 0 },
  text: {
    ...LETTERING.text,
    backgroundColor: COLORS.MINE_SHAFT,
    borderRadius: 8,
    color: COLORS.WHITE,
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
})
