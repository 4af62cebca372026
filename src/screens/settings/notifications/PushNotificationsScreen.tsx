import { type ConnectedProps, connect } from 'react-redux'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { getPushNotificationTags } from '@/config/preferences/actions'
import { useLoadOnce } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { SettingsPage } from '../SettingsPage'
import { TeamsCard } from './TeamsCard'
import { TopicsCard } from './TopicsCard'
import { TurnedOffNotice } from './TurnedOffNotice'
import { useNotificationPermission } from './useNotificationPermission'

const connector = connect(null, { getPushNotificationTags })

type Props = ConnectedProps<typeof connector> & FocusProps

/** Switches for the app's notifications on this device, and links to those of each team. */
export const BasePushNotificationsScreen = ({ isFocused, getPushNotificationTags }: Props) => {
  const permission = useNotificationPermission(isFocused)
  const tags = useLoadOnce(isFocused, async () => {
    await getPushNotificationTags()
    // The tags hold the user's choices. If they can't be loaded, the last known ones are shown.
    return true
  })

  if (!permission.permission || tags.status === 'loading') return <ScreenLoading />
  return (
    <SettingsPage>
      <TurnedOffNotice permission={permission.permission} />
      <TopicsCard permission={permission} />
      <TeamsCard />
    </SettingsPage>
  )
}

export const PushNotificationsScreen = withNavigationFocus(connector(BasePushNotificationsScreen))
