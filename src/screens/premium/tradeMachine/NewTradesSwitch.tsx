/*
 * Connects one toggle to two separate things: the team's alert setting and this device's
 * permission for notifications. The toggle shows only the setting, so it can be on while the
 * device blocks notifications. If the settings couldn't be loaded, a message that reloads them on
 * a press takes the place of the toggle.
 */
import { StyleSheet, View } from 'react-native'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { i18nService } from '@/i18n/i18nService'
import { useNotificationPermission } from '@/screens/settings/notifications/useNotificationPermission'
import { useTeamAlerts } from '@/screens/settings/notifications/useTeamAlerts'

interface Props {
  readonly isShown: boolean
  readonly team: OfTeam
}

/** Id of the alert for new suggestions. */
const NEW_TRADES = '4'

/** Switches the notifications about new suggestions on or off. */
export const NewTradesSwitch = ({ isShown, team }: Props) => {
  // Both hooks must stay above the early return below, because React needs the same hooks in the
  // same order on every render.
  const alerts = useTeamAlerts(isShown, team)
  const permission = useNotificationPermission(isShown)
  const isOn = alerts.isOn(NEW_TRADES)
  const change = (isWanted: boolean) => {
    // The alert is saved for all the user's devices, even if this one blocks notifications.
    alerts.change(NEW_TRADES, isWanted)
    // Permission matters only for receiving notifications, so switching the alert off never asks
    // for it.
    if (isWanted) permission.request()
  }
  if (alerts.status === 'failed') {
    return (
      <LoadFailure
        onPress={alerts.reload}
        text={i18nService.t('appSettingsScreen.pushNotificationSettings.notLoaded')}
      />
    )
  }
  return (
    <View style={styles.row}>
      <Icon
        color={COLORS.BLACK}
        name={isOn ? ICON_TYPES.NOTIFICATIONS_ON : ICON_TYPES.NOTIFICATIONS_OFF}
        size={20}
      />
      <ToggleWithWords
        accessibilityLabel="Notifications"
        disabled={!alerts.canChange}
        onValueChange={change}
        value={isOn}
      >
        <Text style={styles.text}>
          {i18nService.t('velora.tradeMachineScreen.notifyOfNewTrades')}
        </Text>
      </ToggleWithWords>
    </View>
  )
}

/**
 * The negative top margin pulls the row towards the text above it in the introduction, whose
 * bottom margin is 23. Margins add up in React Native, so 23 - 20 leaves a gap of 3.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: rgba(COLORS.BLACK, 0.08),
    borderBottomWidth: 0.5,
    flexDirection: 'row',
    marginBottom: 20,
    marginTop: -20,
    paddingVertical: 15,
  },
  text: { ...LETTERING.strongText, color: COLORS.BLACK, marginHorizontal: 15 },
})
