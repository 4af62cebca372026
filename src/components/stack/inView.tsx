import { useIsFocused } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { ScreenInView } from '@/platform/views/screenInView'

const Screen = ({ children }: PropsWithChildren) => (
  <ScreenInView isInView={useIsFocused()}>{children}</ScreenInView>
)

/** A navigator's `screenLayout`: of its screens, only the one in view can be reached. */
export const inView = ({ children }: PropsWithChildren) => <Screen>{children}</Screen>
