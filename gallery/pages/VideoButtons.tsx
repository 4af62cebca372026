/*
 * Shows the video player's button in its variants, then the same look in use inside an error view.
 * The variants are plain props in a table, and the page spreads each entry into a button.
 */
import type { ComponentProps } from 'react'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { Button } from '@/video/button/Button'
import { Error as ErrorView } from '@/video/controls/error/ErrorView'
import { Page, Specimen } from '../Page'

/**
 * Also serves as the accessibility label of the button that has only an icon and so no words of
 * its own.
 */
const text = 'Watch again'
/**
 * Spread into the three variants with an icon, so that they differ only in where the text goes or
 * whether there is any.
 */
const glyph = { icon: ICON_TYPES.REPLAY, iconColor: THEME_COLORS.BLUE_QOR_DIGITAL, iconSize: 22 }

/**
 * Typed with the button's own props, so a prop that is renamed or removed there fails type
 * checking here. The keys are headings and React keys and must stay unique.
 */
const SPECIMENS: Readonly<Record<string, ComponentProps<typeof Button>>> = {
  Raised: { text },
  'Raised, selected': { selected: true, text },
  'Raised, disabled': { disabled: true, text },
  Flat: { raised: false, text },
  'Flat, outlined': { outlined: true, raised: false, text },
  'Flat, underlined while selected': {
    raised: false,
    selected: true,
    selectedTextColor: THEME_COLORS.BLUE_QOR_DIGITAL,
    selectedUnderline: true,
    text,
  },
  'With an icon': { ...glyph, text },
  'With an icon after the text': { ...glyph, iconPosition: 'right', text },
  'With only an icon': { ...glyph, accessibilityLabel: text, size: 'auto' },
  Loading: { isLoading: true, text },
  'Half as wide, small, in capitals': {
    capitalize: true,
    size: 'half',
    text,
    textSize: 'small',
  },
}

/**
 * The error view gets a handler that does nothing, because there is no video here to reload.
 */
export const VideoButtons = () => (
  <Page>
    {Object.entries(SPECIMENS).map(([name, props]) => (
      <Specimen key={name} name={name}>
        <Button {...props} />
      </Specimen>
    ))}
    <Specimen name="In an error view" wide>
      <ErrorView buttonText="Reload" errorCode="5003" message={{}} onPress={() => undefined} />
    </Specimen>
  </Page>
)
