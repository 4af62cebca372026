import type { ComponentType } from 'react'
import { withStaticsOf } from '@/util/staticMembers'

/** Runs a component that shows nothing itself for as long as what is wrapped is open. */
export const withCompanion =
  (Companion: ComponentType) =>
  <Props extends object>(Wrapped: ComponentType<Props>) =>
    withStaticsOf(Wrapped, (props: Props) => (
      <>
        <Companion />
        <Wrapped {...props} />
      </>
    ))
