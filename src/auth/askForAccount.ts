import { i18nService } from '@/i18n/i18nService'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { SIGN_IN_PAGE_LEFT, signIn } from './session'

const reasonOf = (error: unknown) => (error instanceof Error ? error.message : '')

/** Asks the user to sign in, if necessary. Resolves to false if nobody is signed in afterwards. */
export const askForAccount = async (campaign?: string) => {
  try {
    await signIn(campaign)
    return true
  } catch (error) {
    const reason = reasonOf(error)
    // Closing the sign-in page isn't an error.
    if (reason !== SIGN_IN_PAGE_LEFT) {
      const isOffline = reason === NETWORK_FAILURE
      showDialog({
        title: i18nService.t('qorId.signIn'),
        message: i18nService.t(`welcome.${isOffline ? 'signInOffline' : 'signInFailed'}`),
      })
    }
    return false
  }
}
