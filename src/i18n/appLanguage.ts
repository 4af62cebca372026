import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import { deviceLanguage as platformLanguage } from '@/platform/system/device'

/** The device's language when the app started; English if the app doesn't have it. */
export const deviceLanguage = platformLanguage().toLowerCase().startsWith(SPANISH_CODE)
  ? SPANISH_CODE
  : ENGLISH_CODE

/** The user's choice. Default: the device's language. */
export const appLanguage = ({
  languageSetting,
}: {
  readonly languageSetting?: string | null | undefined
}): string => languageSetting || deviceLanguage
