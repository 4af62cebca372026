/*
 * Draws a header-style button that shows only an icon, so `label` is what gives it a name for
 * screen readers.
 */
import { Button } from '@/components/button/Button'
import { HEADER_ICON_COLOR_LIGHT, HEADER_ICON_SIZE } from '@/components/header/navigationStyles'
import { Icon } from '@/components/icons/Icon'

interface Props {
  readonly icon: string
  readonly label: string
  readonly onPress: () => void
}

export const PlayerButton = ({ icon, label, onPress }: Props) => (
  <Button accessibilityLabel={label} nav onPress={onPress}>
    <Icon color={HEADER_ICON_COLOR_LIGHT} name={icon} size={HEADER_ICON_SIZE} />
  </Button>
)
