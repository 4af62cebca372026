import type { ComponentType } from 'react'
import { useHasStarted } from '@/loading/useHasStarted'
import { withStaticsOf } from '@/util/staticMembers'

/** Mounts `Companion`, which draws nothing, beside a component as soon as the app has started. */
export const withCompanion =
  (Companion: ComponentType) =>
  <Props extends object>(Wrapped: ComponentType<Props>) =>
    withStaticsOf(Wrapped, (props: Props) => (
      <>
        {useHasStarted() ? <Companion /> : null}
        <Wrapped {...props} />
      </>
    ))
