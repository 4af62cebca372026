/*
 * Fills in the icon, labels and destination of a `HeaderButton`, and leaves the colour and the
 * optional reporting to the caller.
 */
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { ICON_TYPES } from '../icons/iconTypes'
import { HeaderButton } from './HeaderButton'

interface Props {
  readonly color: string
  readonly report?: () => void
}

/** Leads home from a tab. */
export const HomeButton = ({ color, report }: Props) => (
  <HeaderButton
    accessibilityHint="Navigates to the Home Screen"
    accessibilityLabel="Navigate Home"
    color={color}
    icon={ICON_TYPES.VUZAZAD_HOME}
    onPress={() => {
      // Runs before the navigation, so an exception thrown here would keep the user on the tab.
      report?.()
      NavigationService.navigate(SCREENS.HOME.KEY)
    }}
  />
)
