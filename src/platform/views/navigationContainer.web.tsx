import { NavigationContainer as Container, LinkingContext } from '@react-navigation/native'
import { useEffect, useMemo, useState } from 'react'
import { followApp, stateInAddress } from '../system/browserHistory.web'
import type { NavigationContainerProps } from './navigationContainer'

/**
 * Opens the app at the page's address, and lets the browser's buttons lead through its screens. The
 * library does that too, but knows neither of layers over the app nor of jumps by several screens.
 */
export const NavigationContainer = ({
  addresses,
  children,
  ref,
  ...props
}: NavigationContainerProps) => {
  const [initialState] = useState(() => stateInAddress(addresses))
  useEffect(() => (ref.current ? followApp(ref.current, addresses) : undefined), [addresses, ref])
  // The tabs are links, for whoever opens one in another window.
  const links = useMemo(() => ({ options: addresses }), [addresses])
  return (
    <Container {...props} {...(initialState && { initialState })} ref={ref}>
      <LinkingContext value={links}>{children}</LinkingContext>
    </Container>
  )
}
