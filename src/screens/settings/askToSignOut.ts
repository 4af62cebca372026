import { i18nService } from '@/i18n/i18nService'
import { showDialog } from '@/platform/views/dialog'

/** Asks before signing out of the account or the TV provider. */
export const askToSignOut = (signOut: () => void) =>
  showDialog({
    title: i18nService.t('appSettingsScreen.logoutDialogTitle'),
    message: i18nService.t('appSettingsScreen.logoutDialogSummary'),
    buttons: [
      { text: i18nService.t('global.no'), style: 'cancel' },
      { text: i18nService.t('appSettingsScreen.logOut'), onPress: signOut },
    ],
  })
