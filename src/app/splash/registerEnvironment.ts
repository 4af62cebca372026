/*
 * Configures the API clients and the identity service for the environment chosen in the debug
 * state. One lookup supplies the addresses and keys for all of them, so they can't end up in
 * different environments. The state is read once, at the call, so a later change of environment,
 * user or language needs another registration.
 */
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { Gigya } from '@/auth/Gigya'
import { getQORAuthTokenConfig } from '@/auth/identityToken'
import { environmentOf } from '@/config/environment/environmentConfig'
import { PavixConfig } from '@/config/pavixConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { appLanguage } from '@/i18n/appLanguage'
import type { AppThunk } from '@/store/types'
import { getUserId, isImpersonatingUser } from '@/store/userSelectors'

/** Sets up the clients of the environment's backends. Call it before the first request. */
export const registerEnvironment = (): AppThunk => (_dispatch, getState) => {
  const { debugState, userState } = getState()
  const environment = debugState.environment
  const backend = environmentOf(environment)
  // A user id is passed only during impersonation; otherwise it is empty.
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
