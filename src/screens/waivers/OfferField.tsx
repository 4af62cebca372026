import { useState } from 'react'
import { KEYBOARD_TYPES } from '@/components/textInput/keyboardTypes'
import { TextInput } from '@/components/textInput/TextInput'

interface Props {
  /** The saved bid; "" if there is none. */
  readonly budget: string
  /** Resolves with whether the new bid was saved. */
  readonly onSubmit: (budget: string) => Promise<boolean>
}

/** The field for a bid. After a change, a hint says how to submit the new bid. */
export const OfferField = ({ budget, onSubmit }: Props) => {
  const [typed, setTyped] = useState<string | null>(null)
  const isChanged = typed !== null && typed !== budget

  const submit = async () => {
    if (!isChanged || !(await onSubmit(typed))) return
    setTyped((latest) => (latest === typed ? null : latest))
  }
  return (
    <TextInput
      accessibilityLabel="Waiver Offer Amount Text Field"
      helperText={isChanged ? 'Press Done or Enter to submit your new offer.' : undefined}
      keyboardType={KEYBOARD_TYPES.NUMBER_PAD}
      label="Waiver Offer Amount"
      onChangeText={setTyped}
      onSubmitEditing={submit}
      returnKeyType="done"
      value={typed ?? budget}
    />
  )
}
