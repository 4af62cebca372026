import type { RouteName } from '@/navigation/jumps'
import { NavigationService } from '@/navigation/NavigationService'
import { ICON_TYPES } from '../icons/iconTypes'
import { HeaderButton } from './HeaderButton'

// The header buttons of a flow, which is a series of screens such as adding a player.

const HINT = 'Navigate to the previous screen'

export const BackButton = () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Go back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
  />
)

/** Makes a button that closes the whole flow from any of its screens. */
export const closeButtonOf = (flow: RouteName) => () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={() => NavigationService.goBack(flow)}
  />
)
