/*
 * Draws the header buttons that leave the settings: one goes back through `NavigationService`, the
 * other leaves the closing to its caller's `onPress`. Both give screen readers the same hint.
 */
import { HeaderButton } from '@/components/header/HeaderButton'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { NavigationService } from '@/navigation/NavigationService'

const HINT = 'Navigate to the previous screen'

export const BackButton = () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Go back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
    testID="SETTINGS_NAVIGATOR_BACK_BUTTON"
  />
)

interface Props {
  readonly onPress: () => void
}

export const CloseButton = ({ onPress }: Props) => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={onPress}
    testID="SETTINGS_NAVIGATOR_CLOSE_BUTTON"
  />
)
