/*
 * Builds the game center's stack from a map of route names to screens. Both matchup routes show
 * the same screen, while the recap and the opponent's roster are wrapped so that a team provides
 * their title.
 */
import { NAVIGATORS } from '@/navigation/screens'
import { titledByTeam } from '@/navigation/titledByTeam'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { TeamRosterScreen } from '@/screens/team/TeamRosterScreen'
import { AskedWebPage } from '@/screens/webView/AskedWebPage'
import { MatchupScreen } from './matchup/MatchupScreen'
import { MatchupRecapScreen } from './recap/MatchupRecapScreen'
import { ScoreboardScreen } from './scoreboard/ScoreboardScreen'

export const GameCenterStackNavigator = createTabStack(NAVIGATORS.GAME_CENTER, {
  matchup: MatchupScreen,
  'matchup-only-view': MatchupScreen,
  'matchup-recap': titledByTeam(MatchupRecapScreen),
  scoreboard: ScoreboardScreen,
  'team-roster-opponent': titledByTeam(TeamRosterScreen),
  'web-view': AskedWebPage,
})
