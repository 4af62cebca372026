import {
  NavigationContainer as Container,
  type LinkingOptions,
  type NavigationContainerRefWithCurrent,
  type ParamListBase,
} from '@react-navigation/native'
import type { ComponentProps } from 'react'

export interface NavigationContainerProps
  extends Omit<ComponentProps<typeof Container>, 'initialState' | 'linking' | 'ref'> {
  readonly addresses: LinkingOptions<ParamListBase>
  readonly ref: NavigationContainerRefWithCurrent<ParamListBase>
}

/** Android has no address bar, so `addresses` isn't used. */
export const NavigationContainer = ({ addresses: _, ...props }: NavigationContainerProps) => (
  <Container {...props} />
)
