/*
 * Lets the user choose how much of the lineup is set automatically, and arrange the backups for
 * Auto-Swap. The view from the store supplies the current mode and the backups, and each change
 * goes out through an action, so the screen keeps no copy of either. `Backups` is rendered
 * directly below the Auto-Swap row, and only while that mode is the saved one. It also gets the
 * state of the load and a way to stop the page from scrolling.
 */
import { Fragment, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { LYNRIX } from '@/domain/team/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoad } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { NoTeam } from '../dashboard/NoTeam'
import { Backups } from './Backups'
import { chooseLineupMode, loadBackups, saveBackups } from './lineupAssistance'
import { LINEUP_MODES } from './lineupModes'
import { createLynrixView } from './lynrixView'
import { ModeRow } from './ModeRow'

/**
 * The outer function makes `connect` create a separate view for each mounted screen, so that two
 * screens don't share one.
 */
const connector = connect(
  () => {
    const getView = createLynrixView()
    return (state: RootState) => ({ view: getView(state) })
  },
  { chooseLineupMode, loadBackups, saveBackups },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/**
 * Leads to the screen with the switches for notifications, which are not part of this one.
 */
const NotificationRow = () => (
  <ListItem divider onPress={() => debouncedNavigate(SCREENS.LYNRIX_NOTIFICATIONS.KEY)}>
    <ListItemLeft horizontal>
      <View style={styles.bell}>
        <ListItemIcon name={ICON_TYPES.NOTIFICATIONS_ON} size={20} />
      </View>
      <ListItemTitle>{i18nService.t('appSettingsScreen.notificationSettings')}</ListItemTitle>
    </ListItemLeft>
    <ListItemRight>
      <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
    </ListItemRight>
  </ListItem>
)

/** Settings of Lynrix, the assistant that can set the lineup of the user's team. */
export const BaseLynrixSettingsScreen = ({ isFocused, view, ...actions }: Props) => {
  // `lynrix` is the saved mode. It is compared with each entry of `LINEUP_MODES`, so a row becomes
  // checked only when the store has changed, not merely because it was pressed.
  const { backupIds, backups, id, lynrix } = view
  const { leagueId, teamId } = id
  // Changes are sent with just these two ids, while loading the backups takes the whole `id`.
  const team = { leagueId, teamId }
  // During a drag, `Backups` switches the page's scrolling off through this ref, and on again
  // afterwards. Setting the native prop directly avoids rendering the screen in the middle of a
  // gesture.
  const page = useRef<VirtualizedScrollViewHandle>(null)
  // Loads only while the screen is in focus and there is a team, whose id is empty otherwise. The
  // mode plays no part, so the backups can already be there when the user turns Auto-Swap on.
  const loading = useLoad(isFocused && teamId !== '', () => actions.loadBackups(id), [
    leagueId,
    teamId,
  ])
  // Tracked once for each mount, and not again when the team or the mode changes.
  useEffect(() => Analytics.shared.trackView(trackingValues.view.lynrix), [])

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!teamId) return <NoTeam />
  return (
    <ScreenContainer column narrow noPadding scroll scrollRef={page} style={styles.screen}>
      <NotificationRow />
      <SectionHeader paddingHorizontal={16}>
        <SectionHeaderTitle>
          {i18nService.t('velora.lynrixSettings.toolSettings').toUpperCase()}
        </SectionHeaderTitle>
      </SectionHeader>
      {LINEUP_MODES.map((mode) => (
        <Fragment key={mode.linkName}>
          <ModeRow
            checked={mode.lynrix === lynrix}
            onPress={() => actions.chooseLineupMode(team, mode)}
            texts={mode.texts}
          />
          {mode.lynrix === LYNRIX.AUTO_SWAP_INACTIVES && mode.lynrix === lynrix ? (
            <Backups
              backupIds={backupIds}
              backups={backups}
              // Without this key, an order that is still being saved could show for another team.
              key={`${leagueId}/${teamId}`}
              letPageScroll={(scrollEnabled) => page.current?.setNativeProps({ scrollEnabled })}
              loading={loading}
              onArrange={(playerIds) => actions.saveBackups(team, playerIds)}
            />
          ) : null}
        </Fragment>
      ))}
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost and supplies `isFocused`, which the load above waits for.
 */
export const LynrixSettingsScreen = withNavigationFocus(connector(BaseLynrixSettingsScreen))

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  bell: { marginRight: 16, paddingTop: 2 },
})
