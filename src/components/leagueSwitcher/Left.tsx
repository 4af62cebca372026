import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { navBarLeftStyles } from '../navBar/headerStyles'

/** The left end of a header bar. */
export const Left = ({ children }: PropsWithChildren) => (
  <View style={navBarLeftStyles.container}>{children}</View>
)
