import { COLORS } from '../theme/colors'
import { Icon } from './Icon'
import { ICON_TYPES } from './iconTypes'

interface Props {
  readonly accessibilityLabel: string
  readonly onPress: () => void
}

/** Space on each side of the icon, which belongs to its touch area. */
export const INFO_MARGIN = 12
const TOUCH_MARGIN = {
  bottom: INFO_MARGIN,
  left: INFO_MARGIN,
  right: INFO_MARGIN,
  top: INFO_MARGIN,
}

/** An icon beside a section's title that opens an explanation. */
export const InfoIcon = (props: Props) => (
  <Icon
    {...props}
    color={COLORS.SCORPION}
    hitSlop={TOUCH_MARGIN}
    name={ICON_TYPES.INFO}
    size={24}
  />
)
