/*
 * Lists the alerts of a league and team in titled sections, with a switch for each. The sections
 * come from the store, while `useTeamAlerts` says which alerts are on and passes changes on. The
 * screen waits for the permission and the loads, offers another try if a load failed, and
 * otherwise draws the list. Each row gets the permission as well, because it decides whether a
 * press flips the switch or asks to be allowed.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getGameNotifications } from '@/api/vuzazad/actions/game'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { SectionList } from '@/components/scroll/sectionList'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { isLeagueManager } from '@/domain/league/roles'
import { getLeague } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { settingsColumn } from '../SettingsPage'
import { getAlertSections } from './alertSections'
import { NotificationRow } from './NotificationRow'
import { TurnedOffNotice } from './TurnedOffNotice'
import { useNotificationPermission } from './useNotificationPermission'
import { useTeamAlerts } from './useTeamAlerts'

interface OwnProps {
  readonly leagueId: string
  readonly teamId: string
}

/**
 * `connect` calls the outer function once for each mounted screen, so every screen has its own
 * `getSections`. Two open leagues with different roles don't share one view.
 */
const connector = connect(
  () => {
    const getSections = keptView(getAlertSections)
    return ({ gameState, leagueState, userState }: RootState, { leagueId }: OwnProps) => {
      const league = getLeague({ leagueId, leagueState })
      const isManager = isLeagueManager({ league, userId: getUserId(userState) })
      return { sections: getSections(gameState.pushNotifications, isManager) }
    }
  },
  { getGameNotifications },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps
type Section = Props['sections'][number]

/**
 * The result is both the visible header and the `linkModule` of the analytics, so a changed
 * translation also changes what is tracked.
 */
const titleOf = ({ name }: Section) =>
  i18nService.t(`appSettingsScreen.pushNotificationSettings.${name}`).toUpperCase()

/**
 * Switching on "Trades" sends the name "Trades Notifications" with the type "On".
 */
const track = (section: Section, displayName: string, isOn: boolean) =>
  Analytics.shared.trackAction({
    linkModule: titleOf(section),
    linkName: `${displayName} Notifications`,
    linkType: isOn ? 'On' : 'Off',
  })

const Gap = () => <View style={styles.gap} />

/** The alerts of one team and its league. */
export const BaseLeaguePushNotificationsScreen = (props: Props) => {
  const { isFocused, leagueId, sections, teamId } = props
  // All three hooks run before the first `return`, because React needs the same hooks in the same
  // order on each render.
  const permission = useNotificationPermission(isFocused)
  const catalogue = useLoadOnce(isFocused, () => props.getGameNotifications())
  const alerts = useTeamAlerts(isFocused, { leagueId, teamId })

  // Without a team there are no alerts to load.
  const isLoading = (leagueId && teamId ? [catalogue, alerts] : [catalogue]).some(
    ({ status }) => status === 'loading',
  )
  // `permission.permission` has no value until the system has answered. Drawing the rows earlier
  // would show them as not allowed for a moment, even to users who have agreed.
  if (!permission.permission || isLoading) return <ScreenContainer loading />

  // Holds just the loads that failed. If the catalogue arrived but the team's alerts didn't,
  // trying again requests the alerts alone.
  const failed = [catalogue, alerts].filter(({ status }) => status === 'failed')
  if (failed.length > 0) {
    const tryAgain = () => {
      for (const { reload } of failed) reload()
    }
    return (
      <ScreenContainer>
        <LoadFailure
          onPress={tryAgain}
          text={i18nService.t('appSettingsScreen.pushNotificationSettings.notLoaded')}
        />
      </ScreenContainer>
    )
  }
  // Moving a switch doesn't alter `sections`, so `extraData` names the other values that the rows
  // read. Without it the list could keep showing rows with their old positions. `isLast` is worked
  // out within a section: with three alerts, the row at index 2 is the last, whatever follows in
  // the next section.
  return (
    <ScreenContainer>
      <SectionList
        contentContainerStyle={settingsColumn}
        extraData={[alerts.isOn, alerts.canChange, permission.isAllowed]}
        initialNumToRender={15}
        keyExtractor={({ notificationId }) => notificationId}
        ListHeaderComponent={<TurnedOffNotice permission={permission.permission} />}
        renderItem={({ index, item: { displayName, notificationId }, section }) => (
          <NotificationRow
            accessibilityLabel={`${displayName}, push notification toggle`}
            disabled={!alerts.canChange}
            isLast={index === section.data.length - 1}
            onValueChange={(isOn) => {
              // Tracks the press itself, before the change is passed on, so the event says nothing
              // about whether the backend accepted it.
              track(section, displayName, isOn)
              alerts.change(notificationId, isOn)
            }}
            permission={permission}
            title={displayName}
            value={alerts.isOn(notificationId)}
          />
        )}
        renderSectionFooter={Gap}
        renderSectionHeader={({ section }) => (
          <SectionHeader paddingHorizontal={16} style={styles.header}>
            <SectionHeaderTitle>{titleOf(section)}</SectionHeaderTitle>
          </SectionHeader>
        )}
        sections={sections}
        stickySectionHeadersEnabled={false}
      />
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is the outer one, so `isFocused` enters the connected component as an ordinary
 * prop and reaches the hooks from there.
 */
export const LeaguePushNotificationsScreen = withNavigationFocus(
  connector(BaseLeaguePushNotificationsScreen),
)

const styles = StyleSheet.create({
  gap: { height: 16 },
  header: {
    backgroundColor: COLORS.WHITE,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
})
