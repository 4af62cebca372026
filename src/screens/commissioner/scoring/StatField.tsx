/*
 * Draws one row of a scoring form: the statistic's name, with a small numeric input and its unit
 * at the end. The row keeps no text of its own. Each edit goes up through `onValueChange`,
 * trimmed, and the input shows whatever comes back as `value`.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Field } from '../fields/Field'
import { useIsLocked } from '../fields/Lock'

interface Props {
  readonly isInvalid: boolean
  readonly isYardPerPoint: boolean
  readonly name: string
  /**
   * Takes the statistic's id so that one function can serve many rows. It should keep its identity
   * between renders, or `memo` can't skip the unchanged rows.
   */
  readonly onValueChange: (statId: string, text: string) => void
  readonly statId: string
  /**
   * The number 0 shows as an empty input because of `value || ''`, but the typed text "0" is
   * truthy and stays visible.
   */
  readonly value: number | string | undefined
}

/** Sets a statistic's points, or how many yards give a point. */
export const StatField = memo((props: Props) => {
  const { isInvalid, isYardPerPoint, name, onValueChange, statId, value } = props
  const isLocked = useIsLocked()
  const control = (
    <View style={styles.control}>
      {isYardPerPoint ? <Text style={styles.unit}>1 pt every</Text> : null}
      <View style={styles.input}>
        <TextInput
          accessibilityLabel={`${name} text field`}
          editable={!isLocked}
          errorText={isInvalid ? 'Invalid' : ''}
          keyboardType="numeric"
          onChangeText={(text) => onValueChange(statId, text.trim())}
          returnKeyType="done"
          textAlign="center"
          value={String(value || '')}
        />
      </View>
      <Text style={[styles.unit, styles.lastUnit]}>{isYardPerPoint ? 'yds' : 'pts'}</Text>
    </View>
  )
  return <Field end={control} title={name} />
})

const styles = StyleSheet.create({
  control: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  input: { width: 72 },
  unit: { ...LETTERING.text, color: COLORS.SCORPION },
  lastUnit: { width: 24 },
})
