import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { withRouteParams } from '@/navigation/withRouteParams'
import { CustomLeaguesScreen } from './customLeagues/CustomLeaguesScreen'
import { FanLeaguesApplyScreen } from './fanLeagues/apply/FanLeaguesApplyScreen'
import { FanLeaguesScreen } from './fanLeagues/FanLeaguesScreen'
import { JoinLeagueScreen } from './joinLeague/JoinLeagueScreen'
import { leagueToJoin } from './leagueInformation/informationRoutes'
import { LeagueInformationScreen } from './leagueInformation/LeagueInformationScreen'
import { ReceivedInviteScreen } from './receivedInvite/ReceivedInviteScreen'
import { JoinLeagueSummaryScreen } from './summary/JoinLeagueSummaryScreen'
import { invitationOf } from './summary/joining'

const withoutClose = () => ({ headerRight: () => null })

/** The ways into leagues that others run. */
export const JoinLeagueStackNavigator = createFlowStack(
  NAVIGATORS.JOIN_LEAGUE,
  {
    [SCREENS.JOIN_LEAGUE.KEY]: withRouteParams(JoinLeagueScreen, () => ({})),
    [SCREENS.CUSTOM_LEAGUES.KEY]: withRouteParams(CustomLeaguesScreen, () => ({})),
    [SCREENS.FAN_LEAGUES.KEY]: withRouteParams(FanLeaguesScreen, () => ({})),
    [SCREENS.FAN_LEAGUES_APPLY.KEY]: withRouteParams(FanLeaguesApplyScreen, textParams('leagueId')),
    [SCREENS.FAN_LEAGUES_JOIN.KEY]: withRouteParams(LeagueInformationScreen, leagueToJoin),
    [SCREENS.JOIN_LEAGUE_SUMMARY.KEY]: withRouteParams(JoinLeagueSummaryScreen, invitationOf, {
      anew: true,
    }),
    [SCREENS.RECEIVED_INVITE.KEY]: withRouteParams(ReceivedInviteScreen, textParams('leagueId')),
  },
  {
    [SCREENS.FAN_LEAGUES.KEY]: withoutClose,
    [SCREENS.FAN_LEAGUES_APPLY.KEY]: withoutClose,
    [SCREENS.FAN_LEAGUES_JOIN.KEY]: withoutClose,
  },
)
