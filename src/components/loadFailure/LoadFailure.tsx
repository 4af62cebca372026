/*
 * Shows a text and a retry button in a view that gets the `readAsAlert` props. Both ways to retry
 * end in `onPress`: the button calls it directly, and the effect gives `onceBackOnline` a callback
 * that reaches it through `tryAgain`.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { onceBackOnline } from '@/platform/network/onceBackOnline'
import { readAsAlert } from '@/platform/system/screenReader'
import { Button } from '../button/Button'
import { cardColumn } from '../card/cardColumn'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'

interface Props {
  readonly onPress: () => void
  readonly text: string
}

/**
 * Says what couldn't be loaded, with a button to try again. When a lost connection returns, it also
 * tries again by itself.
 */
export const LoadFailure = ({ onPress, text }: Props) => {
  const tryAgain = useEffectEvent(onPress)
  // The empty list keeps this to once per mount instead of once per render. `tryAgain` still calls
  // the `onPress` of the latest render, so a changed callback isn't missed.
  useEffect(() => onceBackOnline(() => tryAgain()), [])
  return (
    <View {...readAsAlert} style={[cardColumn, styles.container]}>
      <Text sentences style={styles.text}>
        {text}
      </Text>
      <Button accessibilityLabel="Try again" onPress={onPress} secondary>
        Try Again
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { gap: 16, padding: 24 },
  text: { ...LETTERING.lead, color: COLORS.SCORPION, textAlign: 'center' },
})
