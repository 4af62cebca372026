/*
 * Fills a settings row with a single text button: label, caption and press handler go to the
 * button, while the remaining props pass through to `ControlRow`.
 */
import type { ComponentProps } from 'react'
import { Button } from '@/components/button/Button'
import { ControlRow } from '../ControlRow'

interface Props extends Omit<ComponentProps<typeof ControlRow>, 'children'> {
  readonly accessibilityLabel: string
  readonly action: 'Reset' | 'Show'
  readonly onPress: () => void
}

export const ActionRow = ({ accessibilityLabel, action, onPress, ...row }: Props) => (
  <ControlRow {...row}>
    <Button accessibilityLabel={accessibilityLabel} onPress={onPress} text>
      {action}
    </Button>
  </ControlRow>
)
