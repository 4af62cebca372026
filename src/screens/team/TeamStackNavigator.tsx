import { VeloraWordmark } from '@/components/velora/VeloraWordmark'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { LynrixNotificationsScreen } from '@/screens/premium/lynrix/LynrixNotificationsScreen'
import { LynrixSettingsScreen } from '@/screens/premium/lynrix/LynrixSettingsScreen'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { TradesScreen } from '@/screens/trades/TradesScreen'
import { WaiversScreen } from '@/screens/waivers/WaiversScreen'
import { waiverTabOf } from '@/screens/waivers/waiverTabOf'
import { recordAt } from '@/util/shapeRecord'
import { EditTeamScreen } from './editTeam/EditTeamScreen'
import { LeaveEditTeamButton } from './LeaveEditTeamButton'
import { TeamRosterScreen } from './TeamRosterScreen'

const optimizationOf = (params: unknown) => ({ optimizeNow: recordAt(params).optimizeNow === true })

/** The team's tab: the lineup, the team's names, and what its manager does besides. */
export const TeamStackNavigator = createTabStack(
  NAVIGATORS.TEAM,
  {
    [SCREENS.TEAM.KEY]: withRouteParams(TeamRosterScreen, optimizationOf),
    [SCREENS.EDIT_TEAM.KEY]: withRouteParams(EditTeamScreen, () => ({})),
    [SCREENS.LYNRIX.KEY]: withRouteParams(LynrixSettingsScreen, () => ({})),
    [SCREENS.LYNRIX_NOTIFICATIONS.KEY]: withRouteParams(LynrixNotificationsScreen, () => ({})),
    [SCREENS.TRADES.KEY]: withRouteParams(TradesScreen, () => ({})),
    [SCREENS.WAIVERS.KEY]: withRouteParams(WaiversScreen, waiverTabOf),
  },
  {
    [SCREENS.EDIT_TEAM.KEY]: { headerLeft: () => <LeaveEditTeamButton /> },
    [SCREENS.LYNRIX.KEY]: { headerTitle: VeloraWordmark },
  },
)
