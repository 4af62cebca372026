/*
 * Lists the help and legal pages as rows, followed by a row for the app's own about screen. The
 * web pages come from a table whose addresses are looked up in the bootstrap configuration while
 * rendering. The about row navigates to a native screen and needs no address.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { WEB_VIEWS } from '@/navigation/webViews'
import type { RootState } from '@/store/types'
import { SettingsCard } from './SettingsCard'
import { SettingsRow } from './SettingsRow'
import { WebPageRow } from './WebPageRow'

/**
 * `title` is a translation key and not the shown text. It is translated during render, so the text
 * can follow the language, and it also serves as a stable React key. To add a web page, add an
 * entry whose page has a `CONFIG_KEY`.
 */
const PAGES = [
  { page: WEB_VIEWS.FAQ, title: 'appSettingsScreen.faqAndCustomerService' },
  { page: WEB_VIEWS.TERMS_AND_CONDITIONS, title: 'appSettingsScreen.termsAndConditions' },
  { page: WEB_VIEWS.ABOUT_NIELSEN_MEASUREMENT, title: 'appSettingsScreen.aboutNielsenMeasurement' },
] as const

/**
 * Passes on the whole configuration, because the card needs one lookup for each page. The card
 * therefore renders again whenever any part of `configState` is replaced.
 */
const connector = connect(({ configState }: RootState) => ({ configState }))

export const BaseSupportCard = ({ configState }: ConnectedProps<typeof connector>) => {
  useLanguage()
  return (
    <SettingsCard title={i18nService.t('appSettingsScreen.support')}>
      {PAGES.map(({ page, title }) => (
        <WebPageRow
          key={title}
          title={i18nService.t(title)}
          uri={getBootstrapByKey({ configState, key: page.CONFIG_KEY })}
        />
      ))}
      <SettingsRow
        onPress={() => debouncedNavigate(SCREENS.ABOUT_QOR_VUZAZAD.KEY)}
        title={i18nService.t('appSettingsScreen.aboutQorVuzazad')}
      />
    </SettingsCard>
  )
}

export const SupportCard = connector(BaseSupportCard)
