import type { RouteName } from '@/navigation/jumps'
import { NavigationService } from '@/navigation/NavigationService'
import { ICON_TYPES } from '../icons/iconTypes'
import { HeaderButton } from './HeaderButton'

// The ends of a bar over a flow of several screens.

const HINT = 'Navigate to the previous screen'

export const BackButton = () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Go back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
  />
)

/** Closes the whole flow of this name, from whichever of its screens. */
export const closeButtonOf = (flow: RouteName) => () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={() => NavigationService.goBack(flow)}
  />
)
