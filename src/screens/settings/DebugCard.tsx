import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { SettingsCard } from './SettingsCard'
import { SettingsRow } from './SettingsRow'

/** What developers and the league's office need; builds for the store lack it. */
export const DebugCard = () => (
  <SettingsCard title="Debug">
    <SettingsRow
      onPress={() => NavigationService.navigate(SCREENS.IMPERSONATE_USER.KEY)}
      title="Impersonate User"
    />
  </SettingsCard>
)
