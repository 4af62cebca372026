import type { updateLanguage } from '@/auth/session'
import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import { i18nService } from '@/i18n/i18nService'
import { showDialog } from '@/platform/views/dialog'
import { SettingsRow } from './SettingsRow'

/** Each language has its own name for itself; the first choice follows the device. */
const LANGUAGES = [
  { label: 'Default', value: '' },
  { label: 'English', value: ENGLISH_CODE },
  { label: 'Español', value: SPANISH_CODE },
]

interface Props {
  readonly language: string | undefined
  readonly onLanguageChange: typeof updateLanguage
}

export const LanguageRow = ({ language = '', onLanguageChange }: Props) => {
  const title = i18nService.t('appSettingsScreen.language')
  const choose = () =>
    showDialog({
      title,
      buttons: LANGUAGES.map(({ label, value }) => ({
        text: label,
        onPress: () => onLanguageChange(value),
      })),
    })
  const chosen = LANGUAGES.find(({ value }) => value === language)
  return <SettingsRow onPress={choose} title={title} value={chosen?.label} />
}
