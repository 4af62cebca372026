import { ENGLISH_CODE } from '@/config/constants/languages'
import { i18nService } from '@/i18n/i18nService'
import type { MediaCaptions } from '@/platform/video/media'

/** Captions in the app's language, otherwise in English, otherwise the first ones. */
export const findCaptions = (captions: readonly MediaCaptions[]): MediaCaptions | undefined => {
  const inLanguage = (code: string) => captions.find(({ language }) => language.startsWith(code))
  return inLanguage(i18nService.language()) ?? inLanguage(ENGLISH_CODE) ?? captions[0]
}
