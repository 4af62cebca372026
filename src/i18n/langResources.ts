import { getLocalizationByCode } from '@/config/bootstrap/selectors'
import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import type { ConfigState } from '@/store/configSlice'
import { TEXTS_EN } from './textsEn'
import { TEXTS_ES } from './textsEs'

interface Source {
  readonly configState: ConfigState | undefined
}

/** The app's texts, where the server's own replace whole groups of them. */
export const langResources = ({ configState }: Source) => {
  const textsOf = (i18nCode: string, builtIn: object) => ({
    translation: { ...builtIn, ...getLocalizationByCode({ configState, i18nCode }) },
  })
  return {
    [ENGLISH_CODE]: textsOf(ENGLISH_CODE, TEXTS_EN),
    [SPANISH_CODE]: textsOf(SPANISH_CODE, TEXTS_ES),
  }
}
