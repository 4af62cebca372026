import type { ComponentType } from 'react'
import { useHasStarted } from '@/navigation/useHasStarted'
import { withStaticsOf } from '@/util/staticMembers'

/**
 * Runs a component that shows nothing itself for as long as what is wrapped is open and the app has
 * started.
 */
export const withCompanion =
  (Companion: ComponentType) =>
  <Props extends object>(Wrapped: ComponentType<Props>) =>
    withStaticsOf(Wrapped, (props: Props) => (
      <>
        {useHasStarted() ? <Companion /> : null}
        <Wrapped {...props} />
      </>
    ))
