import { Card } from '@/components/card/Card'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { i18nService } from '@/i18n/i18nService'
import { appVersion, buildNumber } from '@/platform/system/device'
import { SettingsPage } from './SettingsPage'

// A browser has no build number.
const FACTS = [
  { title: 'appSettingsScreen.appVersion', value: appVersion },
  { title: 'appSettingsScreen.appBuildNumber', value: buildNumber },
] as const

export const AboutQORVuzazadScreen = () => (
  <SettingsPage>
    <Card>
      {FACTS.filter(({ value }) => value).map(({ title, value }) => (
        <ListItem divider key={title}>
          <ListItemLeft flex>
            <ListItemTitle>{i18nService.t(title)}</ListItemTitle>
          </ListItemLeft>
          <ListItemRight>
            <ListItemTitle>{value}</ListItemTitle>
          </ListItemRight>
        </ListItem>
      ))}
    </Card>
  </SettingsPage>
)
