/*
 * Shows the current language in a settings row, and a press on that row opens a dropdown with the
 * choices. The parent owns the value: a choice goes out through `onLanguageChange`, and the row
 * changes when a new `language` comes in.
 */
import type { updateLanguage } from '@/auth/session'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { ENGLISH_CODE, SPANISH_CODE } from '@/config/constants/languages'
import { i18nService } from '@/i18n/i18nService'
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
  // A code that isn't in the list finds no entry. `chosen` is then undefined and the row shows its
  // title without a value.
  const chosen = LANGUAGES.find(({ value }) => value === language)
  return (
    <CustomDropdown
      accessibilityLabel={title}
      onChange={onLanguageChange}
      options={LANGUAGES}
      renderButton={(open) => <SettingsRow onPress={open} title={title} value={chosen?.label} />}
      value={language}
    />
  )
}
