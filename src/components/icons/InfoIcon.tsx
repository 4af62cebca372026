import { COLORS } from '../theme/colors'
import { Icon } from './Icon'
import { ICON_TYPES } from './iconTypes'

interface Props {
  readonly accessibilityLabel: string
  readonly onPress: () => void
}

/** The room that it takes on each side, to be touched easily. */
export const INFO_MARGIN = 12
const TOUCH_MARGIN = {
  bottom: INFO_MARGIN,
  left: INFO_MARGIN,
  right: INFO_MARGIN,
  top: INFO_MARGIN,
}

/** Beside a title: opens what explains the section. */
export const InfoIcon = (props: Props) => (
  <Icon
    {...props}
    color={COLORS.SCORPION}
    hitSlop={TOUCH_MARGIN}
    name={ICON_TYPES.INFO}
    size={24}
  />
)
