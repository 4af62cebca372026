import { Button } from '@/components/button/Button'
import { HEADER_ICON_COLOR_DARK, HEADER_ICON_SIZE } from '@/components/header/navigationStyles'
import { Icon } from '@/components/icons/Icon'

interface Props {
  readonly accessibilityHint: string
  readonly accessibilityLabel: string
  readonly icon: string
  readonly onPress: () => void
}

/** An icon button in the draft room's header, and on the splash screen before it. */
export const DraftHeaderButton = ({ icon, ...button }: Props) => (
  <Button nav {...button}>
    <Icon color={HEADER_ICON_COLOR_DARK} name={icon} size={HEADER_ICON_SIZE} />
  </Button>
)
