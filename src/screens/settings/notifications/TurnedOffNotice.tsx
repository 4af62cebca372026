/*
 * Explains why the switches don't work and offers a button that opens the notification settings.
 * It appears for "denied" alone. While the permission is undecided it draws nothing, because a
 * press on a switch can still ask for it.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { PushNotifications } from '@/config/push/PushNotifications'
import type { useNotificationPermission } from './useNotificationPermission'

const NOTICE =
  'You have push notifications turned off. Tap the button below to update your settings.'

/**
 * Takes just the status, so the notice doesn't depend on consent or on `request`, and both
 * settings screens can pass the value they already hold.
 */
type Props = Pick<ReturnType<typeof useNotificationPermission>, 'permission'>

/** Shown above the switches if notifications are off in the system's settings. */
export const TurnedOffNotice = ({ permission }: Props) =>
  permission === 'denied' ? (
    <View style={styles.notice}>
      <Text style={styles.text}>{NOTICE}</Text>
      <Button
        accessibilityLabel="Turn on notifications"
        onPress={() => void PushNotifications.openNotificationSetting()}
        primary
      >
        Turn on Notifications
      </Button>
    </View>
  ) : null

const styles = StyleSheet.create({
  notice: { gap: 16, paddingBottom: 16, paddingTop: 8 },
  text: { ...LETTERING.text, color: COLORS.SCORPION, paddingHorizontal: 8, textAlign: 'center' },
})
