/*
 * Keeps the header's back button from dropping unsaved team edits. The editing screen calls
 * `useDiscardQuestion`, which puts an `isChanged` function into its route's parameters, and the
 * header button reads it from the same route. Because a function is passed and not a value, the
 * button learns the state at the moment of the press.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { useRef } from 'react'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HEADER_ICON_COLOR_LIGHT } from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Analytics } from '@/config/analytics/Analytics'
import { useHeldPage } from '@/loading/useHeldPage'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { trackingValues } from '@/tracking/trackingValues'
import { recordAt } from '@/util/shapeRecord'

const DISCARD = trackingValues.action.editTeamInfoDiscard

const goBack = () => NavigationService.goBack()

const askFirst = () =>
  showDialog({
    title: 'Discard Changes?',
    message: 'If you go back now, you will lose your changes',
    buttons: [
      {
        text: 'Discard Changes',
        onPress: () => {
          Analytics.shared.trackAction(DISCARD)
          goBack()
        },
      },
      {
        text: 'Keep Editing',
        style: 'cancel',
        // Spreads the discard report, so the two answers differ only in `linkName`.
        onPress: () => Analytics.shared.trackAction({ ...DISCARD, linkName: 'Keep Editing' }),
      },
    ],
  })

/** The header's back button. Asks first if unsaved changes would be lost. */
export const LeaveEditTeamButton = () => {
  // The parameters may be missing, or not have `isChanged` yet. The `typeof` check at the press
  // then counts as no changes, and the button goes back.
  const { isChanged } = recordAt(useRoute().params)
  return (
    <HeaderButton
      accessibilityHint="Navigate to the previous screen"
      accessibilityLabel="Go back"
      color={HEADER_ICON_COLOR_LIGHT}
      icon={ICON_TYPES.CHEVRON_LEFT}
      onPress={() => (typeof isChanged === 'function' && isChanged() ? askFirst() : goBack())}
      testID="TEAM_ROSTER_NAVIGATOR_BACK_BUTTON"
    />
  )
}

/** Tells `LeaveEditTeamButton` whether there are unsaved changes. */
export const useDiscardQuestion = (isChanged: boolean) => {
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
  const latest = useRef(isChanged)
  // Renewed on each render, so the function already in the parameters returns the newest value
  // without another `setParams`.
  latest.current = isChanged
  useHeldPage(isChanged)
  useShown(true, () => setParams({ isChanged: () => latest.current }))
}
