import { useIsFocused } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { type TitledRoute, titleOfRoute } from '@/navigation/titleOfRoute'
import { ScreenInView } from '@/platform/views/screenInView'

type Props = PropsWithChildren<{ readonly route: TitledRoute }>

const Screen = ({ children, route }: Props) => (
  <ScreenInView isInView={useIsFocused()} title={titleOfRoute(route)}>
    {children}
  </ScreenInView>
)

/** A `screenLayout` for navigators. Keyboards and screen readers only reach the screen in view. */
export const inView = ({ children, route }: Props) => <Screen route={route}>{children}</Screen>
