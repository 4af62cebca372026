/*
 * Lays out an offer to optimize a lineup: the server's text if there is one, a toggle for hiding
 * the offer, a button with the points to gain and a way to cancel. It keeps no state of its own.
 * The toggle shows `isLast` and passes each change to `onIsLastChange`, so the parent holds the
 * choice and has to hand the new value back.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { OptimizeButton } from '@/components/optimizeButton/OptimizeButton'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'

interface Props {
  /** Whether "don't show me again" is on. */
  readonly isLast: boolean
  /** A text from the server's settings; can be empty. */
  readonly message: string
  /**
   * Called without the toggle's value: a parent that wants to store the choice on cancel has to
   * use what `onIsLastChange` gave it before.
   */
  readonly onCancel: () => void
  readonly onIsLastChange: (isLast: boolean) => void
  readonly onOptimize: () => void
  /** Points that the best lineup would add. */
  readonly points: string
}

export const OptimizeOffer = (props: Props) => (
  <>
    {props.message ? <Text style={styles.message}>{props.message}</Text> : null}
    <View style={styles.lastOffer}>
      <ToggleWithWords
        accessibilityLabel="Don't show again toggle"
        onValueChange={props.onIsLastChange}
        value={props.isLast}
      >
        <Text style={styles.lastOfferText}>Got it, don't show me again</Text>
      </ToggleWithWords>
    </View>
    <View style={styles.optimize}>
      <OptimizeButton animated onPress={props.onOptimize} points={props.points} />
    </View>
    <View style={styles.cancel}>
      <Button accessibilityLabel="Cancel" onPress={props.onCancel} tertiary>
        Cancel
      </Button>
    </View>
  </>
)

const styles = StyleSheet.create({
  message: { ...LETTERING.text, textAlign: 'center' },
  lastOffer: { alignItems: 'center', flexDirection: 'row', gap: 16, minHeight: 56, width: '100%' },
  lastOfferText: LETTERING.strongText,
  optimize: { width: '100%' },
  cancel: { width: 160 },
})
