import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { withRouteParams } from '@/navigation/withRouteParams'
import { valueAt } from '@/util/shapeRecord'
import { CommissionerToolsDivisionsScreen } from './divisions/CommissionerToolsDivisionsScreen'
import { CommissionerToolsDraftSettingsScreen } from './draftSettings/CommissionerToolsDraftSettingsScreen'
import { forManagers } from './frame/forManagers'
import { SaveButton } from './frame/SaveButton'
import { COMMISSIONER_TOOLS } from './help/commissionerTools'
import { helpOf } from './help/helpOf'
import { LearnMoreScreen } from './help/LearnMoreScreen'
import { CommissionerToolsScreen } from './home/CommissionerToolsScreen'
import { CommissionerToolsKeeperNoteScreen } from './keepers/CommissionerToolsKeeperNoteScreen'
import { CommissionerToolsKeeperSettingsScreen } from './keepers/CommissionerToolsKeeperSettingsScreen'
import { CommissionerToolsLeagueInfoScreen } from './leagueInfo/CommissionerToolsLeagueInfoScreen'
import { CommissionerToolsEditTeamManagersScreen } from './managers/CommissionerToolsEditTeamManagersScreen'
import { CommissionerToolsManagersScreen } from './managers/CommissionerToolsManagersScreen'
import { CommissionerToolsPlayoffsAndTiesScreen } from './playoffs/CommissionerToolsPlayoffsAndTiesScreen'
import { CommissionerToolsScoringScreen } from './scoring/CommissionerToolsScoringScreen'
import { CommissionerToolsTeamsScreen } from './teams/CommissionerToolsTeamsScreen'
import { CommissionerToolsWaiversScreen } from './waivers/CommissionerToolsWaiversScreen'

/** Screens without parameters, each with SAVE at the end of its bar. */
const EDITORS: Readonly<Record<string, ComponentType>> = {
  [SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY]: CommissionerToolsDivisionsScreen,
  [SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY]: CommissionerToolsDraftSettingsScreen,
  [SCREENS.COMMISSIONER_TOOLS_KEEPER_NOTE.KEY]: CommissionerToolsKeeperNoteScreen,
  [SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY]: CommissionerToolsKeeperSettingsScreen,
  [SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY]: CommissionerToolsLeagueInfoScreen,
  [SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY]: CommissionerToolsPlayoffsAndTiesScreen,
  [SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY]: CommissionerToolsTeamsScreen,
  [SCREENS.COMMISSIONER_TOOLS_SCORING.KEY]: CommissionerToolsScoringScreen,
  [SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY]: CommissionerToolsWaiversScreen,
}

const forEachEditor = <Value,>(make: (Editor: ComponentType) => Value) =>
  Object.fromEntries(Object.entries(EDITORS).map(([name, Editor]) => [name, make(Editor)]))

const withSave = ({ route }: { readonly route: Route<string> }) => {
  const save = valueAt(route.params, 'onSavePress')
  const onPress = typeof save === 'function' ? () => save() : undefined
  return { headerRight: () => <SaveButton onPress={onPress} /> }
}
const withoutClose = () => ({ headerRight: () => null })

const withoutParams = (Screen: ComponentType) => forManagers(withRouteParams(Screen, () => ({})))

/** What the managers of a league set in it. */
export const CommissionerToolsStackNavigator = createFlowStack(
  NAVIGATORS.COMMISSIONER_TOOLS,
  {
    [SCREENS.COMMISSIONER_TOOLS.KEY]: withoutParams(CommissionerToolsScreen),
    ...forEachEditor(withoutParams),
    [SCREENS.COMMISSIONER_TOOLS_LEARN_MORE.KEY]: withRouteParams(
      LearnMoreScreen,
      helpOf(COMMISSIONER_TOOLS),
    ),
    [SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY]: withoutParams(
      CommissionerToolsManagersScreen,
    ),
    [SCREENS.COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS.KEY]: forManagers(
      withRouteParams(CommissionerToolsEditTeamManagersScreen, textParams('teamId')),
    ),
  },
  {
    ...forEachEditor(() => withSave),
    [SCREENS.COMMISSIONER_TOOLS_LEARN_MORE.KEY]: withoutClose,
    [SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY]: withoutClose,
    [SCREENS.COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS.KEY]: withoutClose,
  },
)
