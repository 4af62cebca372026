/*
 * Lists the routes of the team tab and passes them to `createTabStack` once, when the module
 * loads. `team` has to stay first, because the first entry gets the home header and the notices.
 * `edit-team` replaces the shared back button with one that asks before unsaved changes are lost,
 * and `lynrix` shows a wordmark as its title.
 */
import { VeloraWordmark } from '@/components/velora/VeloraWordmark'
import { NAVIGATORS } from '@/navigation/screens'
import { LynrixNotificationsScreen } from '@/screens/premium/lynrix/LynrixNotificationsScreen'
import { LynrixSettingsScreen } from '@/screens/premium/lynrix/LynrixSettingsScreen'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { TradesScreen } from '@/screens/trades/TradesScreen'
import { WaiversOfRoute } from '@/screens/waivers/WaiversOfRoute'
import { AskedWebPage } from '@/screens/webView/AskedWebPage'
import { EditTeamScreen } from './editTeam/EditTeamScreen'
import { LeaveEditTeamButton } from './LeaveEditTeamButton'
import { TeamRosterScreen } from './TeamRosterScreen'

export const TeamStackNavigator = createTabStack(
  NAVIGATORS.TEAM,
  {
    team: TeamRosterScreen,
    'edit-team': EditTeamScreen,
    lynrix: LynrixSettingsScreen,
    'lynrix-notifications': LynrixNotificationsScreen,
    trades: TradesScreen,
    waivers: WaiversOfRoute,
    'web-view': AskedWebPage,
  },
  {
    'edit-team': { headerLeft: () => <LeaveEditTeamButton /> },
    lynrix: { headerTitle: VeloraWordmark },
  },
)
