import { type ConnectedProps, connect } from 'react-redux'
import { updateClosedCaptioning, updateLanguage } from '@/auth/session'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import type { RootState } from '@/store/types'
import { LanguageRow } from './LanguageRow'
import { SettingsCard } from './SettingsCard'
import { SwitchRow } from './SwitchRow'

const connector = connect(
  ({ userState: { closedCaptioning, language } }: RootState) => ({ closedCaptioning, language }),
  { updateClosedCaptioning, updateLanguage },
)

export const BaseAppSettingsCard = (props: ConnectedProps<typeof connector>) => {
  useLanguage()
  return (
    <SettingsCard title={i18nService.t('appSettingsScreen.appSettings')}>
      <SwitchRow
        accessibilityLabel="Closed captions toggle"
        onValueChange={props.updateClosedCaptioning}
        title={i18nService.t('appSettingsScreen.closedCaptions')}
        value={Boolean(props.closedCaptioning)}
      />
      <LanguageRow language={props.language} onLanguageChange={props.updateLanguage} />
    </SettingsCard>
  )
}

export const AppSettingsCard = connector(BaseAppSettingsCard)
