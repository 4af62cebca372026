/*
 * Joins built-in and server texts for both languages in the shape the translation engine takes,
 * for the first view and for the full set alike.
 */
import { getLocalizationByCode } from '@/config/bootstrap/selectors'
import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import type { ConfigState } from '@/store/configSlice'

interface Texts {
  readonly configState: ConfigState | undefined
  readonly english: object
  readonly spanish: object
}

/** Texts by language. Groups that the server sends replace the app's. */
export const resourcesOf = ({ configState, english, spanish }: Texts) => {
  // The spread is shallow: a Spanish server group with one text drops the built-in group's others,
  // which then come from English.
  const textsOf = (i18nCode: string, builtIn: object) => ({
    translation: { ...builtIn, ...getLocalizationByCode({ configState, i18nCode }) },
  })
  return {
    [ENGLISH_CODE]: textsOf(ENGLISH_CODE, english),
    [SPANISH_CODE]: textsOf(SPANISH_CODE, spanish),
  }
}
