/*
 * Draws the close button of a draft header; the caller decides through onPress what leaving does.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { DraftHeaderButton } from './DraftHeaderButton'

export const LeaveDraftButton = ({ onPress }: { readonly onPress: () => void }) => (
  <DraftHeaderButton
    accessibilityHint="Leave draft and navigate to the previous screen"
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={onPress}
  />
)
