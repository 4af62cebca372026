/*
 * Maps the route names of the join flow to their screens and hands the map to `createFlowStack`,
 * with header options for the fan league routes.
 */
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { shapedBy } from '@/navigation/withRouteParams'
import { leagueToJoin } from '@/screens/league/information/informationRoutes'
import { LeagueInformationScreen } from '@/screens/league/information/LeagueInformationScreen'
import { CustomLeaguesScreen } from './customLeagues/CustomLeaguesScreen'
import { FanLeaguesApplyScreen } from './fanLeagues/apply/FanLeaguesApplyScreen'
import { FanLeaguesScreen } from './fanLeagues/FanLeaguesScreen'
import { JoinLeagueScreen } from './joinLeague/JoinLeagueScreen'
import { ReceivedInviteScreen } from './receivedInvite/ReceivedInviteScreen'
import { JoinLeagueSummaryScreen } from './summary/JoinLeagueSummaryScreen'

/**
 * A `headerRight` that draws null leaves the right side of the header empty.
 */
const withoutClose = () => ({ headerRight: () => null })

/**
 * The keys of the options have to match route names in the first map. `fan-leagues-join` shows the
 * league information screen from another folder, which is why it is wrapped with `leagueToJoin`
 * here.
 */
export const JoinLeagueStackNavigator = createFlowStack(
  NAVIGATORS.JOIN_LEAGUE,
  {
    'join-league': JoinLeagueScreen,
    'custom-leagues': CustomLeaguesScreen,
    'fan-leagues': FanLeaguesScreen,
    'fan-leagues-apply': FanLeaguesApplyScreen,
    'fan-leagues-join': shapedBy(leagueToJoin, LeagueInformationScreen),
    'join-league-summary': JoinLeagueSummaryScreen,
    'received-invite': ReceivedInviteScreen,
  },
  {
    'fan-leagues': withoutClose,
    'fan-leagues-apply': withoutClose,
    'fan-leagues-join': withoutClose,
  },
)
