/*
 * Draws a settings button whose colour and pressed state show whether the caption styles are open;
 * the owner keeps that state and changes it in `onPress`. No `nativeID` is set, so `ControlButton`
 * draws its touch version in any case.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { CONTROLS_CLOSED_CAPTION_MENU } from '../../framework/testIds'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'

interface Props extends ControlButtonProps {
  readonly closedCaptionStylesVisible: boolean
}

/** Opens and closes the caption styles in players without an options menu. */
export const ClosedCaptionMenu = ({ closedCaptionStylesVisible, ...button }: Props) => (
  <ControlButton
    {...button}
    color={closedCaptionStylesVisible ? THEME_COLORS.BLUE_QOR_DIGITAL : THEME_COLORS.WHITE}
    glyph={ICON_TYPES.SETTINGS}
    isOn={closedCaptionStylesVisible}
    label="Closed Captions Styles"
    testID={CONTROLS_CLOSED_CAPTION_MENU}
  />
)
