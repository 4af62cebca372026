import { useState } from 'react'
import { KEYBOARD_TYPES } from '@/components/textInput/keyboardTypes'
import { TextInput } from '@/components/textInput/TextInput'

interface Props {
  /** As the league has it; empty where nothing is offered. */
  readonly budget: string
  /** Resolves with whether the league has taken the new offer. */
  readonly onSubmit: (budget: string) => Promise<boolean>
}

/** What is offered for a player. A new offer counts once it is submitted, and the field says so. */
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
      helperText={isChanged ? 'Not submitted yet: press Done or Enter.' : undefined}
      keyboardType={KEYBOARD_TYPES.NUMBER_PAD}
      label="Waiver Offer Amount"
      onChangeText={setTyped}
      onSubmitEditing={submit}
      returnKeyType="done"
      value={typed ?? budget}
    />
  )
}
