/*
 * Lets the user type an amount and send it, with one button that changes its meaning with the
 * field. The text is kept in the store and comes back as `typed`, while the focus is local state.
 * Both go into `canOffer`, which enables the button, and `getOfferAmount` turns the text into the
 * dollars for `onOffer`. Clearing the field after an offer is left to the owner of `onOffer`.
 */
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { KEYBOARD_TYPES } from '@/components/textInput/keyboardTypes'
import { TextInput } from '@/components/textInput/TextInput'
import { setOfferInputValue } from '@/domain/draft/draftRoomActions'
import { useIsTyping } from '@/platform/system/typing'
import { canOffer, getOfferAmount, type Sale } from './offers'

const connector = connect(null, { setOfferInputValue })

interface OwnProps {
  readonly onOffer: (amount: number) => void
  readonly sale: Sale
  /**
   * Digits only, or empty.
   */
  readonly typed: string
}

/** Offers the typed amount, or 1 dollar more than the highest offer if the field is empty. */
export const BaseOfferForm = ({
  onOffer,
  sale,
  setOfferInputValue,
  typed,
}: ConnectedProps<typeof connector> & OwnProps) => {
  const [hasFocus, setHasFocus] = useState(false)
  // On Android, the field keeps the focus when the back button closes the keyboard.
  const isEnteringOffer = useIsTyping() && hasFocus
  // Follows `getOfferAmount`: with 12 as the highest offer, an empty field offers 13, and a typed
  // "15" offers 15.
  const label = typed ? 'Offer' : 'Current Offer +1'
  return (
    <View style={styles.form}>
      <View style={styles.half}>
        <TextInput
          accessibilityLabel="Enter offer text field"
          keyboardType={KEYBOARD_TYPES.NUMBER_PAD}
          onBlur={() => setHasFocus(false)}
          onChangeText={(text) => setOfferInputValue(text.replace(/[^0-9]/g, ''))}
          onFocus={() => setHasFocus(true)}
          placeholder="Enter offer"
          returnKeyLabel="Offer"
          returnKeyType="done"
          value={typed}
        />
      </View>
      <View style={[styles.half, styles.button]}>
        <Button
          accessibilityLabel={label}
          disabled={!canOffer(sale, { isEnteringOffer, typed })}
          onPress={() => {
            // Ends the typing. Otherwise the emptied field would keep the button disabled after
            // the offer.
            Keyboard.dismiss()
            onOffer(getOfferAmount(typed, sale))
          }}
          primary
          uppercase
        >
          {label}
        </Button>
      </View>
    </View>
  )
}

export const OfferForm = connector(BaseOfferForm)

const styles = StyleSheet.create({
  form: { flexBasis: 320, flexDirection: 'row', flexGrow: 1, gap: 8 },
  half: { flex: 1 },
  // The longer label needs more than half of a small phone's row.
  button: { minWidth: 184 },
})
