import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { titledByTeam } from '@/navigation/titledByTeam'
import { withRouteParams } from '@/navigation/withRouteParams'
import { ownLeague } from '@/screens/join/leagueInformation/informationRoutes'
import { LeagueInformationScreen } from '@/screens/join/leagueInformation/LeagueInformationScreen'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { TeamRosterScreen } from '@/screens/team/TeamRosterScreen'
import { HallOfFameScreen } from './hallOfFame/HallOfFameScreen'
import { LearnMoreScreen } from './help/LearnMoreScreen'
import { topicOf } from './help/topicOf'
import { LeagueStandingsScreen } from './LeagueStandingsScreen'
import { LeaguePublishScreen } from './publish/LeaguePublishScreen'
import { LeagueRulesScreen } from './rules/LeagueRulesScreen'

/** The league's tab: its table, its rules and its history. */
export const LeagueStackNavigator = createTabStack(NAVIGATORS.LEAGUE, {
  [SCREENS.LEAGUE_STANDINGS.KEY]: withRouteParams(LeagueStandingsScreen, () => ({})),
  [SCREENS.LEAGUE_INFORMATION.KEY]: withRouteParams(LeagueInformationScreen, ownLeague),
  [SCREENS.LEAGUE_PUBLISH.KEY]: withRouteParams(LeaguePublishScreen, () => ({})),
  [SCREENS.LEAGUE_RULES.KEY]: withRouteParams(LeagueRulesScreen, () => ({})),
  [SCREENS.LEARN_MORE.KEY]: withRouteParams(LearnMoreScreen, topicOf),
  [SCREENS.TEAM_ROSTER_OPPONENT.KEY]: titledByTeam(
    withRouteParams(TeamRosterScreen, textParams('leagueId', 'teamId')),
  ),
  [SCREENS.HALL_OF_FAME.KEY]: withRouteParams(HallOfFameScreen, () => ({})),
})
