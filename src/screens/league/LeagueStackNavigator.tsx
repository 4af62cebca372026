/*
 * Defines the stack of screens behind the league tab, starting from the standings. Some screens
 * are wrapped before they are registered, so that their route parameters or title are prepared
 * outside the screen itself.
 */
import { NAVIGATORS } from '@/navigation/screens'
import { titledByTeam } from '@/navigation/titledByTeam'
import { shapedBy } from '@/navigation/withRouteParams'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { TeamRosterScreen } from '@/screens/team/TeamRosterScreen'
import { HallOfFameScreen } from './hallOfFame/HallOfFameScreen'
import { LearnMoreScreen } from './help/LearnMoreScreen'
import { topicOf } from './help/topicOf'
import { ownLeague } from './information/informationRoutes'
import { LeagueInformationScreen } from './information/LeagueInformationScreen'
import { LeagueStandingsScreen } from './LeagueStandingsScreen'
import { LeaguePublishScreen } from './publish/LeaguePublishScreen'
import { LeagueRulesScreen } from './rules/LeagueRulesScreen'

/**
 * The keys are the names that navigation calls use. A press on another team in the standings, for
 * example, navigates to `team-roster-opponent`, so renaming a key breaks such calls.
 */
export const LeagueStackNavigator = createTabStack(NAVIGATORS.LEAGUE, {
  'league-standings': LeagueStandingsScreen,
  'league-information': shapedBy(ownLeague, LeagueInformationScreen),
  'league-publish': LeaguePublishScreen,
  'league-rules': LeagueRulesScreen,
  'learn-more': shapedBy(topicOf, LearnMoreScreen),
  'team-roster-opponent': titledByTeam(TeamRosterScreen),
  'hall-of-fame': HallOfFameScreen,
})
