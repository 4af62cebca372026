import { type ConnectedProps, connect } from 'react-redux'
import { updateClosedCaptioning, updateLanguage } from '@/auth/session'
import { Toggle } from '@/components/toggle/Toggle'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import type { RootState } from '@/store/types'
import { ControlRow } from './ControlRow'
import { LanguageRow } from './LanguageRow'
import { SettingsCard } from './SettingsCard'

const connector = connect(
  ({ userState: { closedCaptioning, language } }: RootState) => ({ closedCaptioning, language }),
  { updateClosedCaptioning, updateLanguage },
)

export const BaseAppSettingsCard = (props: ConnectedProps<typeof connector>) => {
  useLanguage()
  return (
    <SettingsCard title={i18nService.t('appSettingsScreen.appSettings')}>
      <ControlRow title={i18nService.t('appSettingsScreen.closedCaptions')}>
        <Toggle
          accessibilityLabel="Closed captions toggle"
          onValueChange={props.updateClosedCaptioning}
          value={Boolean(props.closedCaptioning)}
        />
      </ControlRow>
      <LanguageRow language={props.language} onLanguageChange={props.updateLanguage} />
    </SettingsCard>
  )
}

export const AppSettingsCard = connector(BaseAppSettingsCard)
