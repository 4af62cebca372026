/*
 * Prompts signed-in users to set a password, if the feature is enabled and their account shows no
 * password date. The login is verified before the account is read, and the prompt's module is
 * imported only when it is needed. Any failure on the way ends the attempt and is logged, so
 * start-up doesn't stop because of it.
 */
import { AccountOperationError, Gigya } from '@/auth/Gigya'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PROMPT_SET_QOR_ID_PASSWORD } from '@/config/features/features'
import { LogMonitor } from '@/config/log/LogMonitor'
import type { AppThunk } from '@/store/types'
import { getGigyaUID, isLoggedIn } from '@/store/userSelectors'
import { valueAt } from '@/util/shapeRecord'

/**
 * Unwraps the error that the account service's wrapper carries, so that the log shows the
 * underlying cause.
 */
const causeOf = (error: unknown) =>
  error instanceof AccountOperationError ? error._originalError : error

/** Asks the user to set a password if the account has none. */
export const promptSetPassword = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const { configState, debugState, userState } = getState()
  const isWanted = FeatureService.shared.isKeyEnabled(FEATURE_PROMPT_SET_QOR_ID_PASSWORD)
  if (!isWanted || !isLoggedIn(userState)) return
  try {
    const uid = getGigyaUID(userState)
    await Gigya.verifyLogin({ UID: uid })
    const account = await Gigya.getAccount({ include: 'password', uid })
    // A creation date means that a password exists.
    if (valueAt(account, 'password', 'created')) return
    const { promptUserToSetPassword } = await import('@/screens/webView/accountPrompts')
    promptUserToSetPassword({
      environment: debugState.environment,
      message: getBootstrapByKey({ configState, key: 'qor.id.set.password.message' }),
    })
  } catch (error) {
    LogMonitor.recordNonFatalError(`checkIfQorIdPasswordIsSet: error: ${causeOf(error)}`)
  }
}
