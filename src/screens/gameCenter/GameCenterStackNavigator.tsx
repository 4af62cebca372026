import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { titledByTeam } from '@/navigation/titledByTeam'
import { withRouteParams } from '@/navigation/withRouteParams'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { TeamRosterScreen } from '@/screens/team/TeamRosterScreen'
import { MatchupScreen } from './matchup/MatchupScreen'
import { MatchupRecapScreen } from './recap/MatchupRecapScreen'
import { ScoreboardScreen } from './scoreboard/ScoreboardScreen'

/** The tab of the week's matchups, with everything that opens from them. */
export const GameCenterStackNavigator = createTabStack(NAVIGATORS.GAME_CENTER, {
  [SCREENS.MATCHUP.KEY]: withRouteParams(MatchupScreen, () => ({})),
  [SCREENS.MATCHUP_ONLY.KEY]: withRouteParams(MatchupScreen, textParams('matchupId', 'teamId')),
  [SCREENS.MATCHUP_RECAP.KEY]: titledByTeam(
    withRouteParams(MatchupRecapScreen, textParams('teamId', 'week')),
  ),
  [SCREENS.SCOREBOARD.KEY]: withRouteParams(ScoreboardScreen, () => ({})),
  [SCREENS.TEAM_ROSTER_OPPONENT.KEY]: titledByTeam(
    withRouteParams(TeamRosterScreen, textParams('leagueId', 'teamId')),
  ),
})
