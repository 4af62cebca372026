/*
 * Puts an icon of the common header size into the shared `Button`. Only `color` and `icon` are
 * used here; the other props go on to `Button`, so `dark` leaves the icon's colour alone and a
 * dark header must pass `color` as well.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { HEADER_ICON_COLOR_DARK, HEADER_ICON_SIZE, navigationStyles } from './navigationStyles'

interface Props {
  readonly accessibilityHint: string
  readonly accessibilityLabel: string
  readonly color?: string
  /** For dark backgrounds. */
  readonly dark?: boolean
  readonly icon: string
  readonly onPress: () => void
  readonly testID?: string | undefined
}

/** An icon button in a header. */
export const HeaderButton = ({ color = HEADER_ICON_COLOR_DARK, icon, ...button }: Props) => (
  <View style={navigationStyles.headerIconContainer}>
    <Button nav {...button}>
      <Icon color={color} name={icon} size={HEADER_ICON_SIZE} />
    </Button>
  </View>
)
