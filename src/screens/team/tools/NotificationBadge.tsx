import { View } from 'react-native'
import { notificationBadgeStyles } from '@/components/badge/notificationBadgeStyles'
import { Text } from '@/components/text/Text'

/** How many things wait for an answer. */
export const NotificationBadge = ({ children }: { readonly children: string }) => (
  <View accessibilityLabel="Notification Badge" style={notificationBadgeStyles.container}>
    <Text accessibilityRole="text" style={notificationBadgeStyles.text}>
      {children}
    </Text>
  </View>
)
