import { NavigationContainer as Container, LinkingContext } from '@react-navigation/native'
import { useEffect, useMemo, useState } from 'react'
import { followApp, stateInAddress } from '../system/browserHistory.web'
import type { NavigationContainerProps } from './navigationContainer'

/**
 * Opens the app at the page's address, and connects the browser's back and forward buttons. The
 * library can do that too, but not for layers over the app or for jumps over several screens.
 */
export const NavigationContainer = ({
  addresses,
  children,
  ref,
  ...props
}: NavigationContainerProps) => {
  const [initialState] = useState(() => stateInAddress(addresses))
  useEffect(() => (ref.current ? followApp(ref.current, addresses) : undefined), [addresses, ref])
  // Makes the tabs real links, which can be opened in a new window.
  const links = useMemo(() => ({ options: addresses }), [addresses])
  return (
    <Container {...props} {...(initialState && { initialState })} ref={ref}>
      <LinkingContext value={links}>{children}</LinkingContext>
    </Container>
  )
}
