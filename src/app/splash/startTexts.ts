import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { appLanguage } from '@/i18n/appLanguage'
import { i18nService } from '@/i18n/i18nService'
import { startResources } from '@/i18n/startResources'
import { setDocumentLanguage } from '@/platform/system/documentLanguage'
import type { AppThunk } from '@/store/types'

/** The app speaks the language that the user chose, else the device's. */
export const startTexts = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const { configState, userState } = getState()
  const lang = appLanguage({ languageSetting: userState.language })
  VuzazadConfig.register({ language: lang })
  setDocumentLanguage(lang)
  await i18nService.initI18n({ resources: startResources({ configState }), lang })
}
