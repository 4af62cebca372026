/*
 * Puts a text input below a setting's title and reports each change of the text to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { TextInput, type TextInputProps } from '@/components/textInput/TextInput'
import { Field, type FieldProps } from './Field'
import { useIsLocked } from './Lock'

interface Props extends FieldProps, Omit<TextInputProps, 'label' | 'onChangeText' | 'value'> {
  readonly accessibilityLabel: string
  readonly onValueChange: (value: string) => void
  readonly value: string
}

/**
 * `returnKeyType` comes before the spread, so callers can replace it. `editable` comes after it,
 * so a surrounding `Lock` has the last word.
 */
export const TextField = ({ editable, onValueChange, subtitle, title, ...input }: Props) => (
  <Field subtitle={subtitle} title={title}>
    <View style={styles.control}>
      <TextInput
        returnKeyType="done"
        {...input}
        editable={useIsLocked() ? false : editable}
        onChangeText={onValueChange}
      />
    </View>
  </Field>
)

const styles = StyleSheet.create({ control: { paddingHorizontal: 16 } })
