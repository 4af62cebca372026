/*
 * Wraps the content of an open card in a view with the touch handling of `controlPresses`.
 */
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { controlPresses } from '@/platform/views/touches'

export const ExpandableCardBody = ({ children }: PropsWithChildren) => (
  <View {...controlPresses} testID="expandableCardBody">
    {children}
  </View>
)
