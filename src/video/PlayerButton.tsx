import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { HEADER_ICON_COLOR_LIGHT, HEADER_ICON_SIZE } from '@/navigation/navigationStyles'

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
