import { Toggle } from '@/components/toggle/Toggle'
import { Field, type FieldProps } from './Field'

interface Props extends FieldProps {
  readonly accessibilityLabel: string
  readonly disabled?: boolean | undefined
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

/** Yes or no. */
export const SwitchField = ({ subtitle, title, ...toggle }: Props) => (
  <Field end={<Toggle {...toggle} />} subtitle={subtitle} title={title} />
)
