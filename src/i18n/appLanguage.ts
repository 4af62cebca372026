import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import { deviceLanguage as platformLanguage } from '@/platform/system/device'

/** The device's language among those that the app speaks, as it was when the app started. */
export const deviceLanguage = platformLanguage().toLowerCase().startsWith(SPANISH_CODE)
  ? SPANISH_CODE
  : ENGLISH_CODE

/** What the user chose; "" and no choice at all follow the device. */
export const appLanguage = ({
  languageSetting,
}: {
  readonly languageSetting?: string | null | undefined
}): string => languageSetting || deviceLanguage
