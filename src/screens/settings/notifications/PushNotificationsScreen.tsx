import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getPushNotificationTags } from '@/config/preferences/actions'
import { PushNotifications } from '@/config/push/PushNotifications'
import { useLoadOnce } from '@/navigation/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { SettingsPage } from '../SettingsPage'
import { TeamsCard } from './TeamsCard'
import { TopicsCard } from './TopicsCard'
import { useNotificationPermission } from './useNotificationPermission'

const connector = connect(null, { getPushNotificationTags })

type Props = ConnectedProps<typeof connector> & FocusProps

const NOTICE =
  'You have push notifications turned off. Tap the button below to update your settings.'

/** Stands above the switches while the system keeps the app from notifying. */
const TurnedOff = () => (
  <View style={styles.notice}>
    <Text style={styles.noticeText}>{NOTICE}</Text>
    <Button
      accessibilityLabel="Turn on notifications"
      onPress={() => void PushNotifications.openNotificationSetting()}
      primary
    >
      Turn on Notifications
    </Button>
  </View>
)

/** Which notifications arrive: the app's own on this device, and those of each team. */
export const BasePushNotificationsScreen = ({ isFocused, getPushNotificationTags }: Props) => {
  const permission = useNotificationPermission(isFocused)
  const tags = useLoadOnce(isFocused, async () => {
    await getPushNotificationTags()
    // What the device was last known to have stands in for tags that can't be read.
    return true
  })

  if (!permission.permission || tags.status === 'loading') return <ScreenLoading />
  return (
    <SettingsPage>
      {permission.permission === 'denied' ? <TurnedOff /> : null}
      <TopicsCard permission={permission} />
      <TeamsCard />
    </SettingsPage>
  )
}

export const PushNotificationsScreen = connector(withNavigationFocus(BasePushNotificationsScreen))

const styles = StyleSheet.create({
  notice: { gap: 16, paddingBottom: 16, paddingTop: 8 },
  noticeText: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})
