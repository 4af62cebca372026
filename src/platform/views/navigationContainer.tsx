/*
 * Passes its props, `ref` included, on to the library's container. The props type leaves out the
 * library's `initialState` and `linking`, so callers can't set them, and requires `addresses` and
 * `ref` instead.
 */
import {
  NavigationContainer as Container,
  type NavigationContainerRefWithCurrent,
  type ParamListBase,
} from '@react-navigation/native'
import type { ComponentProps } from 'react'
import type { Addresses } from '@/navigation/appAddresses'

export interface NavigationContainerProps
  extends Omit<ComponentProps<typeof Container>, 'initialState' | 'linking' | 'ref'> {
  readonly addresses: Addresses
  readonly ref: NavigationContainerRefWithCurrent<ParamListBase>
}

/** Android has no address bar, so `addresses` isn't used. */
export const NavigationContainer = ({ addresses: _, ...props }: NavigationContainerProps) => (
  <Container {...props} />
)
