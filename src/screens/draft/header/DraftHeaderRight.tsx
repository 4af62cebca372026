/*
 * Draws the right-hand end of a draft header: the Velora button, then a settings button that leads
 * to the draft settings. It takes no props and reads no state, because navigation goes through the
 * shared NavigationService, so it can stand in any header as it is.
 */
import { StyleSheet, View } from 'react-native'
import { draftNavigationStyles } from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { VeloraButton } from '@/components/velora/VeloraButton'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { DraftHeaderButton } from './DraftHeaderButton'

export const DraftHeaderRight = () => (
  <View style={[draftNavigationStyles.headerIconContainer, styles.buttons]}>
    <VeloraButton />
    <DraftHeaderButton
      accessibilityHint="Navigate to the draft settings screen"
      accessibilityLabel="Settings"
      icon={ICON_TYPES.SETTINGS_FILL}
      onPress={() => NavigationService.navigate(NAVIGATORS.DRAFT_SETTINGS)}
    />
  </View>
)

const styles = StyleSheet.create({
  // Small gaps leave room for a drafted player's name on narrow phones.
  buttons: { gap: 4, marginRight: 12 },
})
