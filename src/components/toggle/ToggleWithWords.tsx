import type { ComponentProps, PropsWithChildren } from 'react'
import { Toggle } from './Toggle'
import { ToggleWords } from './ToggleWords'

/** The text and the switch of a row. The view around them must lay them out side by side. */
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
