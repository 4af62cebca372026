/*
 * Joins a title and a toggle so that pressing either one changes the setting. The caller owns the
 * value: a press on the title asks for the opposite of `value`, and the toggle follows once the
 * new value is passed in.
 */
import type { ComponentProps } from 'react'
import { Toggle } from '@/components/toggle/Toggle'
import { ControlRow } from './ControlRow'

interface Props
  extends Pick<ComponentProps<typeof ControlRow>, 'isLast' | 'title'>,
    Pick<ComponentProps<typeof Toggle>, 'accessibilityLabel'> {
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

/** A setting that is on or off. */
export const SwitchRow = ({ isLast = false, title, ...toggle }: Props) => (
  <ControlRow
    isLast={isLast}
    onTitlePress={() => toggle.onValueChange(!toggle.value)}
    title={title}
  >
    <Toggle {...toggle} />
  </ControlRow>
)
