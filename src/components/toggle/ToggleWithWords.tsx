import type { ComponentProps, PropsWithChildren } from 'react'
import { Toggle } from './Toggle'
import { ToggleWords } from './ToggleWords'

/** A row with a text and a switch. */
export const ToggleWithWords = ({
  children,
  ...toggle
}: PropsWithChildren<ComponentProps<typeof Toggle>>) => {
  const { disabled, onValueChange, value } = toggle
  return (
    <>
      <ToggleWords onPress={disabled ? undefined : () => onValueChange?.(!value)}>
        {children}
      </ToggleWords>
      <Toggle {...toggle} />
    </>
  )
}
