import { memo, useState } from 'react'
import { TextInput } from '@/components/textInput/TextInput'
import { fieldText, isNumber, typedValue, unitOf, withinValue } from './scoringField'
import { statKey } from './scoringForm'

interface Props {
  readonly error: string
  readonly name: string
  readonly onValueChange: (key: string, value: string) => void
  readonly statId: number
  /** Empty for what is worth nothing. */
  readonly value: string
}

/** What one statistic is worth. What can't be read as a number goes when the user leaves the field. */
export const RuleGroupRule = memo(({ error, name, onValueChange, statId, value }: Props) => {
  /** As the user found it; null while he is elsewhere. */
  const [found, setFound] = useState<string | null>(null)
  const isFocused = found !== null
  // It doesn't change under the user's hands.
  const unit = unitOf(statId, found ?? value)

  const leave = () => {
    setFound(null)
    onValueChange(statKey(statId), isNumber(value) ? value : (found ?? ''))
  }
  return (
    <TextInput
      accessibilityLabel={`${name} text field`}
      errorText={error}
      keyboardType="numeric"
      label={name}
      multiline
      onBlur={leave}
      onChangeText={(text) => onValueChange(statKey(statId), typedValue(text))}
      onFocus={() => setFound(value)}
      onSelectionChange={(selection) => withinValue(selection, value)}
      value={fieldText({ isFocused, unit, value })}
    />
  )
})
