/*
 * Shows a setting's options as a row of pills and reports the pressed one to the caller, which
 * keeps the value. A surrounding `Lock` overrules `enabled`.
 */
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import type { SettingChoice } from '@/domain/game/settingChoices'
import { Field, type FieldProps } from './Field'
import { useIsLocked } from './Lock'

interface Props extends FieldProps {
  readonly enabled?: boolean | undefined
  readonly onValueChange: (value: string) => void
  readonly options: readonly SettingChoice<string>[]
  /**
   * May be null or undefined, for a setting without a value yet.
   */
  readonly value: string | null | undefined
}

/** A setting with few options, side by side. */
export const PillField = ({ enabled, onValueChange, options, value, ...field }: Props) => (
  <Field {...field}>
    <FilterCarousel
      enabled={useIsLocked() ? false : enabled}
      onOptionPress={onValueChange}
      options={options}
      selectedOption={value}
      uppercase={false}
    />
  </Field>
)
