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

/** A navigator's `screenLayout`: of its screens, only the one in view can be reached. */
export const inView = ({ children, route }: Props) => <Screen route={route}>{children}</Screen>
