/*
 * Lists the app's version and build number, one row each, leaving out a fact that has no value.
 */
import { Card } from '@/components/card/Card'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { i18nService } from '@/i18n/i18nService'
import { appVersion, buildNumber } from '@/platform/system/device'
import { ControlRow } from './ControlRow'
import { SettingsPage } from './SettingsPage'

// In browsers the build number is missing.
const FACTS = [
  { title: 'appSettingsScreen.appVersion', value: appVersion },
  { title: 'appSettingsScreen.appBuildNumber', value: buildNumber },
] as const

/**
 * Translates the titles on each render. `FACTS` is evaluated once, at import, so it holds text
 * keys instead of finished texts.
 */
export const AboutQORVuzazadScreen = () => (
  <SettingsPage>
    <Card>
      {FACTS.filter(({ value }) => value).map(({ title, value }) => (
        <ControlRow key={title} title={i18nService.t(title)}>
          <ListItemTitle>{value}</ListItemTitle>
        </ControlRow>
      ))}
    </Card>
  </SettingsPage>
)
