import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { createTabStack } from '@/components/stack/createTabStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { type RouteScreen, withRouteParams } from '@/navigation/withRouteParams'
import { TeamRosterScreen } from '@/screens/team/TeamRosterScreen'
import { recordAt } from '@/util/shapeRecord'
import { MatchupScreen } from './matchup/MatchupScreen'
import { MatchupRecapScreen } from './recap/MatchupRecapScreen'
import { ScoreboardScreen } from './scoreboard/ScoreboardScreen'

interface HeaderOptions {
  readonly headerShown: boolean
  readonly title?: string
}

/** A screen that goes by the name of the team for which it was opened; null leaves out its bar. */
const titledByTeam = (Screen: RouteScreen): RouteScreen => {
  const ScreenOfTeam: RouteScreen = (props) => {
    const navigation =
      useNavigation<NavigationProp<ParamListBase, string, undefined, never, HeaderOptions>>()
    const { teamName } = recordAt(props.route.params)
    useLayoutEffect(() => {
      const title = typeof teamName === 'string' && teamName ? { title: teamName } : {}
      navigation.setOptions({ headerShown: teamName !== null, ...title })
    }, [navigation, teamName])
    return <Screen {...props} />
  }
  return ScreenOfTeam
}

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
