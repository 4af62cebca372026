import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { NavigationService } from '@/navigation/NavigationService'
import {
  HEADER_ICON_COLOR_DARK,
  HEADER_ICON_SIZE,
  navigationStyles,
} from '@/navigation/navigationStyles'

interface Props {
  readonly accessibilityLabel: string
  readonly icon: string
  readonly onPress: () => void
  readonly testID: string
}

const HeaderButton = ({ icon, ...button }: Props) => (
  <View style={navigationStyles.headerIconContainer}>
    <Button accessibilityHint="Navigate to the previous screen" nav {...button}>
      <Icon color={HEADER_ICON_COLOR_DARK} name={icon} size={HEADER_ICON_SIZE} />
    </Button>
  </View>
)

export const BackButton = () => (
  <HeaderButton
    accessibilityLabel="Go back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
    testID="SETTINGS_NAVIGATOR_BACK_BUTTON"
  />
)

export const CloseButton = ({ onPress }: Pick<Props, 'onPress'>) => (
  <HeaderButton
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={onPress}
    testID="SETTINGS_NAVIGATOR_CLOSE_BUTTON"
  />
)
