/*
 * Lets the user switch closed captions and choose the app's language. Both values come from the
 * user state, and both controls hand the new value straight to a session action, so the card holds
 * no state of its own.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { updateClosedCaptioning, updateLanguage } from '@/auth/session'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import type { RootState } from '@/store/types'
import { SettingsCard } from './SettingsCard'
import { SettingsRow } from './SettingsRow'
import { SwitchRow } from './SwitchRow'

const connector = connect(
  ({ userState: { closedCaptioning, language } }: RootState) => ({ closedCaptioning, language }),
  { updateClosedCaptioning, updateLanguage },
)

export const BaseAppSettingsCard = (props: ConnectedProps<typeof connector>) => {
  // Called for its effect alone. The texts below are looked up during render, so they change only
  // when the card renders again.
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

/**
 * `LANGUAGES` and `LanguageRow` are constants defined further down. That works because the card
 * reads them only when it renders, after the whole module has run.
 */
export const AppSettingsCard = connector(BaseAppSettingsCard)

/** "" is the device's language. */
const LANGUAGES = [
  { label: 'Default', value: '' },
  { label: 'English', value: ENGLISH_CODE },
  { label: 'Español', value: SPANISH_CODE },
]

interface LanguageProps {
  readonly language: string | undefined
  readonly onLanguageChange: typeof updateLanguage
}

/**
 * A language that was never set becomes "", which matches the first entry, so the row shows
 * "Default".
 */
const LanguageRow = ({ language = '', onLanguageChange }: LanguageProps) => {
  const title = i18nService.t('appSettingsScreen.language')
  // A code that isn't in the list finds nothing, and the row then has no value to show.
  const chosen = LANGUAGES.find(({ value }) => value === language)
  return (
    <CustomDropdown
      accessibilityLabel={title}
      onChange={onLanguageChange}
      options={LANGUAGES}
      // Screen readers read the row's texts, so that the user also hears the chosen language.
      renderButton={(open) => <SettingsRow onPress={open} title={title} value={chosen?.label} />}
      value={language}
    />
  )
}
