/*
 * Groups the privacy policy, the consent preferences and the privacy request page in one card. The
 * policy's address comes from the bootstrap configuration in the store, while the request page's
 * address is an imported constant. Both open as web pages inside the app; the preferences row
 * calls the consent module instead.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { showPreferenceCenter } from '@/config/consent/consent'
import { privacyRequests } from '@/config/environment/hosts'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { WEB_VIEWS } from '@/navigation/webViews'
import type { RootState } from '@/store/types'
import { SettingsCard } from './SettingsCard'
import { SettingsRow } from './SettingsRow'
import { WebPageRow } from './WebPageRow'

/**
 * Selects the one address and not the whole `configState`, so other changes to the configuration
 * don't render the card again.
 */
const connector = connect(({ configState }: RootState) => ({
  policy: getBootstrapByKey({ configState, key: WEB_VIEWS.PRIVACY_POLICY.CONFIG_KEY }),
}))

export const BasePrivacyCard = ({ policy }: ConnectedProps<typeof connector>) => {
  useLanguage()
  return (
    <SettingsCard title={i18nService.t('appSettingsScreen.privacy')}>
      <WebPageRow title={i18nService.t('appSettingsScreen.privacyPolicy')} uri={policy} />
      <SettingsRow
        onPress={showPreferenceCenter}
        title={i18nService.t('appSettingsScreen.privacySettings')}
      />
      <WebPageRow title={i18nService.t('appSettingsScreen.privacyChoices')} uri={privacyRequests} />
    </SettingsCard>
  )
}

export const PrivacyCard = connector(BasePrivacyCard)
