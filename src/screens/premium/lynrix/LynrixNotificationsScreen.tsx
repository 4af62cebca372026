/*
 * Lists the lineup optimizer's notifications as switches for the selected team. The names come
 * from the game's catalogue in the store, the values from `useTeamAlerts`, and the right to notify
 * from `useNotificationPermission`. A row needs all three: the catalogue creates it, the alerts
 * set its value and whether it can be changed, and the permission is handed to it. Changes are
 * tracked and then passed to the alerts.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getGameNotifications } from '@/api/vuzazad/actions/game'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { PUSH_NOTIFICATION_GROUP } from '@/domain/notifications'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { NotificationRow } from '@/screens/settings/notifications/NotificationRow'
import { TurnedOffNotice } from '@/screens/settings/notifications/TurnedOffNotice'
import { useNotificationPermission } from '@/screens/settings/notifications/useNotificationPermission'
import { useTeamAlerts } from '@/screens/settings/notifications/useTeamAlerts'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { NoTeam } from '../dashboard/NoTeam'

const connector = connect(
  (state: RootState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(state)
    // The catalogue belongs to the game and not to a team. It can be missing, in which case the
    // screen shows no rows.
    return { catalogue: state.gameState.pushNotifications, leagueId, teamId }
  },
  { getGameNotifications },
)

/**
 * `isFocused` comes from the navigation wrapper, and the other props from the store.
 */
type Props = ConnectedProps<typeof connector> & FocusProps

/** Switches for the notifications of Lynrix, the lineup optimizer. */
export const BaseLynrixNotificationsScreen = (props: Props) => {
  const { catalogue, isFocused, leagueId, teamId } = props
  const permission = useNotificationPermission(isFocused)
  const alerts = useTeamAlerts(isFocused, { leagueId, teamId })
  // The request itself takes no team. The ids are only the dependencies of the hook.
  useShown(isFocused, () => props.getGameNotifications(), [leagueId, teamId])
  // Tracked once for each mount, even if the screen then has no team to show.
  useEffect(() => Analytics.shared.trackView(trackingValues.view.lynrixNotifications), [])

  // Tracked before the change is saved, so a change that fails later is counted as well. For the
  // alert "A backup replaces a starter", the link name is "A backup replaces a starter
  // Notifications". `displayName` comes from the catalogue, so a new name there also changes what
  // is tracked.
  const change = (notificationId: string, displayName: string, isOn: boolean) => {
    Analytics.shared.trackAction({
      linkModule: '',
      linkName: `${displayName} Notifications`,
      linkType: isOn ? 'On' : 'Off',
    })
    alerts.change(notificationId, isOn)
  }

  // The early returns have to stay below the hooks, which React needs to be called in the same
  // order on every render.
  if (!teamId) return <NoTeam />
  // The rows and the notice depend on the permission, so nothing else is shown before it is known.
  // Failed alerts don't replace the screen in this way: the offer to reload appears above the
  // rows, which are disabled while `canChange` is false.
  if (!permission.permission) return <ScreenContainer loading />
  return (
    <ScreenContainer column narrow noPadding scroll style={styles.screen}>
      <View style={styles.notice}>
        <TurnedOffNotice permission={permission.permission} />
      </View>
      {alerts.status === 'failed' ? (
        <LoadFailure
          onPress={alerts.reload}
          text={i18nService.t('appSettingsScreen.pushNotificationSettings.notLoaded')}
        />
      ) : null}
      {catalogue
        ?.filter(({ type }) => type === PUSH_NOTIFICATION_GROUP.LYNRIX)
        .map(({ displayName, notificationId }) => (
          <NotificationRow
            accessibilityLabel={displayName}
            disabled={!alerts.canChange}
            key={notificationId}
            onValueChange={(isOn) => change(notificationId, displayName, isOn)}
            permission={permission}
            title={displayName}
            value={alerts.isOn(notificationId)}
          />
        ))}
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through the connected component as an
 * ordinary prop.
 */
export const LynrixNotificationsScreen = withNavigationFocus(
  connector(BaseLynrixNotificationsScreen),
)

const styles = StyleSheet.create({
  notice: { paddingHorizontal: 16 },
  screen: { backgroundColor: COLORS.WHITE },
})
