import type { ComponentProps } from 'react'
import { UpcomingScreen } from '@/screens/upcoming/UpcomingScreen'
import { DraftTabFrame } from '../frame/DraftTabFrame'

/** Stands in for a tab that is still to be built; the room's bars are there already. */
export const UpcomingTab = (props: ComponentProps<typeof UpcomingScreen>) => (
  <DraftTabFrame>
    <UpcomingScreen {...props} />
  </DraftTabFrame>
)
