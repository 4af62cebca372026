import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { UpcomingScreen } from '@/screens/upcoming/UpcomingScreen'

const withoutClose = () => ({ headerRight: () => null })

/** The ways into leagues that others run. */
export const JoinLeagueStackNavigator = createFlowStack(
  NAVIGATORS.JOIN_LEAGUE,
  {
    [SCREENS.JOIN_LEAGUE.KEY]: UpcomingScreen,
    [SCREENS.CUSTOM_LEAGUES.KEY]: UpcomingScreen,
    [SCREENS.FAN_LEAGUES.KEY]: UpcomingScreen,
    [SCREENS.FAN_LEAGUES_APPLY.KEY]: UpcomingScreen,
    [SCREENS.FAN_LEAGUES_JOIN.KEY]: UpcomingScreen,
    [SCREENS.JOIN_LEAGUE_SUMMARY.KEY]: UpcomingScreen,
    [SCREENS.RECEIVED_INVITE.KEY]: UpcomingScreen,
  },
  {
    [SCREENS.FAN_LEAGUES.KEY]: withoutClose,
    [SCREENS.FAN_LEAGUES_APPLY.KEY]: withoutClose,
    [SCREENS.FAN_LEAGUES_JOIN.KEY]: withoutClose,
  },
)
