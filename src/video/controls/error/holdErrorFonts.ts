import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { holdFonts } from '@/platform/system/fonts'
import { whenIdle } from '@/platform/system/idle'

const { QUENTASANS_BOLD, QUENTASANS_LIGHT, QUENTASANS_MEDIUM } = THEME_FONTS

/** What a player says when the connection is lost has no way left to get its fonts. */
export const holdErrorFonts = (): void => {
  whenIdle()
    .then(() => holdFonts([QUENTASANS_BOLD, QUENTASANS_LIGHT, QUENTASANS_MEDIUM]))
    .catch(() => undefined)
}
