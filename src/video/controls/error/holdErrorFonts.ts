import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { holdFonts } from '@/platform/system/fonts'
import { whenIdle } from '@/platform/system/idle'

const { QUENTASANS_BOLD, QUENTASANS_LIGHT, QUENTASANS_MEDIUM } = THEME_FONTS

/** Loads the fonts of error messages in advance, since they can't load without a connection. */
export const holdErrorFonts = (): void => {
  whenIdle()
    .then(() => holdFonts([QUENTASANS_BOLD, QUENTASANS_LIGHT, QUENTASANS_MEDIUM]))
    .catch(() => undefined)
}
