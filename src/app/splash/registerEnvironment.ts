import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { Gigya } from '@/auth/Gigya'
import { getQORAuthTokenConfig } from '@/auth/identityToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { getUserId, isImpersonatingUser } from '@/auth/userSelectors'
import { environmentOf } from '@/config/environment/environmentConfig'
import { PavixConfig } from '@/config/pavixConfig'
import { appLanguage } from '@/i18n/appLanguage'
import type { AppThunk } from '@/store/types'

/** Tells every client where its backend is, before the first request goes out. */
export const registerEnvironment = (): AppThunk => (_dispatch, getState) => {
  const { debugState, userState } = getState()
  const environment = debugState.environment
  const backend = environmentOf(environment)
  VuzazadConfig.register({
    apiPath: backend.vuzazadApiPath,
    appKey: backend.vuzazadAppKey,
    impersonateUserId: isImpersonatingUser(userState) ? getUserId(userState) : '',
    language: appLanguage({ languageSetting: userState.language }),
  })
  PavixConfig.register(backend.pavixApiPath)
  QORAPIConfig.register({
    baseUrl: backend.qorApiPath,
    getAuthToken: getQORAuthTokenConfig({ environment, userState }),
  })
  Gigya.init(backend.gigyaApiKey, backend.gigyaApiDomain, backend.gigyaCname)
}
