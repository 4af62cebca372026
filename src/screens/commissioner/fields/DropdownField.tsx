/*
 * Puts a dropdown below a setting's title and passes the chosen value straight to the caller,
 * which keeps the state. A surrounding `Lock` overrules `enabled`; without one, an undefined
 * `enabled` reaches the `Dropdown` unchanged.
 */
import { StyleSheet, View } from 'react-native'
import { Dropdown } from '@/components/dropdown/Dropdown'
import type { SettingChoice } from '@/domain/game/settingChoices'
import { Field, type FieldProps } from './Field'
import { useIsLocked } from './Lock'

interface Props extends FieldProps {
  readonly accessibilityLabel: string
  readonly enabled?: boolean | undefined
  readonly onValueChange: (value: string) => void
  /**
   * The values serve as React keys, so they must differ within one list.
   */
  readonly options: readonly SettingChoice<string>[]
  readonly value: string | undefined
}

/** A setting with many options, in a dropdown list. */
export const DropdownField = (props: Props) => {
  // What is left in `field` is the title and subtitle for `Field`.
  const { accessibilityLabel, enabled, onValueChange, options, value, ...field } = props
  const isLocked = useIsLocked()
  return (
    <Field {...field}>
      <View style={styles.control}>
        <Dropdown
          accessibilityLabel={accessibilityLabel}
          enabled={isLocked ? false : enabled}
          onValueChange={onValueChange}
          selectedValue={value}
        >
          {options.map((option) => (
            <Dropdown.Option key={option.value} {...option} />
          ))}
        </Dropdown>
      </View>
    </Field>
  )
}

const styles = StyleSheet.create({ control: { paddingHorizontal: 16 } })
