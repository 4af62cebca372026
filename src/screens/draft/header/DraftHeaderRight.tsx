import { View } from 'react-native'
import { draftNavigationStyles } from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { DraftHeaderButton } from './DraftHeaderButton'

export const DraftHeaderRight = () => (
  <View style={draftNavigationStyles.headerIconContainer}>
    <DraftHeaderButton
      accessibilityHint="Navigate to the draft settings screen"
      accessibilityLabel="Settings"
      icon={ICON_TYPES.SETTINGS_FILL}
      onPress={() => NavigationService.navigate(NAVIGATORS.DRAFT_SETTINGS)}
    />
  </View>
)
