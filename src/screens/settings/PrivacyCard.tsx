import { showPreferenceCenter } from '@/config/consent/consent'
import { i18nService } from '@/i18n/i18nService'
import { SettingsCard } from './SettingsCard'
import { SettingsRow } from './SettingsRow'

export const PrivacyCard = () => (
  <SettingsCard title={i18nService.t('appSettingsScreen.privacy')}>
    <SettingsRow
      onPress={showPreferenceCenter}
      title={i18nService.t('appSettingsScreen.privacySettings')}
    />
  </SettingsCard>
)
