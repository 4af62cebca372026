/*
 * Puts `DraftTabBody` into a screen container with `avoidKeyboard` set, and passes on all props
 * unchanged.
 */
import type { ComponentProps } from 'react'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { DraftTabBody } from './DraftTabBody'

export const DraftTabFrame = (tab: ComponentProps<typeof DraftTabBody>) => (
  <ScreenContainer avoidKeyboard>
    <DraftTabBody {...tab} />
  </ScreenContainer>
)
