import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { holdFonts } from '@/platform/system/fonts'
import { whenIdle } from '@/platform/system/idle'

const { QUENTASANS_BOLD, QUENTASANS_LIGHT, QUENTASANS_MEDIUM } = THEME_FONTS

/** Loads the fonts of error messages ahead: without a connection they couldn't load. */
export const holdErrorFonts = (): void => {
  whenIdle()
    .then(() => holdFonts([QUENTASANS_BOLD, QUENTASANS_LIGHT, QUENTASANS_MEDIUM]))
    .catch(() => undefined)
}
