import type { Route } from '@react-navigation/native'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { UpcomingScreen } from '@/screens/upcoming/UpcomingScreen'
import { valueAt } from '@/util/shapeRecord'
import { SaveButton } from './frame/SaveButton'
import { CommissionerToolsScreen } from './home/CommissionerToolsScreen'

const withSave = ({ route }: { readonly route: Route<string> }) => {
  const save = valueAt(route.params, 'onSavePress')
  const onPress = typeof save === 'function' ? () => save() : undefined
  return { headerRight: () => <SaveButton onPress={onPress} /> }
}
const withoutClose = () => ({ headerRight: () => null })

/** What the managers of a league set in it. */
export const CommissionerToolsStackNavigator = createFlowStack(
  NAVIGATORS.COMMISSIONER_TOOLS,
  {
    [SCREENS.COMMISSIONER_TOOLS.KEY]: withRouteParams(CommissionerToolsScreen, () => ({})),
    [SCREENS.COMMISSIONER_TOOLS_LEARN_MORE.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_KEEPER_NOTE.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_SCORING.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY]: UpcomingScreen,
    [SCREENS.COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS.KEY]: UpcomingScreen,
  },
  {
    [SCREENS.COMMISSIONER_TOOLS_LEARN_MORE.KEY]: withoutClose,
    [SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_KEEPER_NOTE.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_SCORING.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY]: withSave,
    [SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY]: withoutClose,
    [SCREENS.COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS.KEY]: withoutClose,
  },
)
