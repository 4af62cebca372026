import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { appLanguage } from '@/i18n/appLanguage'
import { i18nService } from '@/i18n/i18nService'
import { startResources } from '@/i18n/startResources'
import { setDocumentLanguage } from '@/platform/system/documentLanguage'
import type { AppThunk, RootState } from '@/store/types'

const languageOf = ({ userState }: RootState) =>
  appLanguage({ languageSetting: userState.language })

/** Sets the first view's built-in texts. Later, `startTexts` adds those that the server sends. */
export const startFirstTexts = (): AppThunk => (_dispatch, getState) =>
  i18nService.speakMeanwhile({
    resources: startResources({ configState: undefined }),
    lang: languageOf(getState()),
  })

/** Sets the texts in the user's language; the default is the device's. */
export const startTexts = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const lang = languageOf(getState())
  VuzazadConfig.register({ language: lang })
  setDocumentLanguage(lang)
  await i18nService.initI18n({ resources: startResources(getState()), lang })
}
