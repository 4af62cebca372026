import { i18nService } from '@/i18n/i18nService'
import { showDialog } from '@/platform/views/dialog'
import { SIGN_IN_PAGE_LEFT, signIn } from './session'

const isLeft = (error: unknown) => error instanceof Error && error.message === SIGN_IN_PAGE_LEFT

/** Asks for a sign-in when nobody is signed in, and tells whether somebody is now. */
export const askForAccount = async (campaign: string) => {
  try {
    await signIn(campaign)
    return true
  } catch (error) {
    // Who closes the sign-in page has changed his mind: the screen stays as it was.
    if (!isLeft(error)) {
      showDialog({
        title: i18nService.t('qorId.signIn'),
        message: i18nService.t('welcome.signInFailed'),
      })
    }
    return false
  }
}
