import { memo, useState } from 'react'
import { TextInput } from '@/components/textInput/TextInput'
import { fieldText, isNumber, typedValue, unitOf, withinValue } from './scoringField'
import { statKey } from './scoringForm'

interface Props {
  readonly error: string
  readonly name: string
  readonly onValueChange: (key: string, value: string) => void
  readonly statId: number
  /** Empty if the statistic gives no points. */
  readonly value: string
}

/** The value of one statistic. If it isn't a number, leaving the field restores the old value. */
export const RuleGroupRule = memo(({ error, name, onValueChange, statId, value }: Props) => {
  /** The value when the field got the focus, `null` without focus. */
  const [found, setFound] = useState<string | null>(null)
  const isFocused = found !== null
  // The unit follows the old value, so that it doesn't change while the user types.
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
