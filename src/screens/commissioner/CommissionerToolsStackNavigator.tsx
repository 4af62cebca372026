/*
 * Builds the stack of commissioner screens from two maps with the same route names: the first
 * gives each route its screen, the second its header options. Screens are wrapped by forManagers,
 * except the help screen, whose route parameters are shaped by helpOf instead. Editors get a save
 * button in the header, and it runs whatever function their route holds under onSavePress. The
 * home route has no entry in the second map, so it keeps the header that createFlowStack gives it.
 */
import type { Route } from '@react-navigation/native'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { shapedBy } from '@/navigation/withRouteParams'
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

/**
 * Header options for screens with a form. They are a function of the route because the header is
 * drawn outside the screen: the route's parameters are the link between the form's save function
 * and the button. A new editor needs this entry as well as its screen, or it has no save button
 * here.
 */
const withSave = ({ route }: { readonly route: Route<string> }) => {
  // Route parameters have no known type here, so the value is read by name and checked before it
  // is called.
  const save = valueAt(route.params, 'onSavePress')
  // Without a function in the parameters, the button gets undefined instead of a handler. The
  // wrapper calls save without arguments, so a press event can't reach it, and being async it
  // turns an error thrown by save into a rejected promise.
  const onPress = typeof save === 'function' ? async () => save() : undefined
  return { headerRight: () => <SaveButton onPress={onPress} /> }
}
/**
 * Returning null leaves the right side of the header empty, whereas leaving out headerRight would
 * let a default of the stack show there.
 */
const withoutClose = () => ({ headerRight: () => null })

/** The settings that a league's commissioners can change. */
export const CommissionerToolsStackNavigator = createFlowStack(
  NAVIGATORS.COMMISSIONER_TOOLS,
  {
    'commissioner-tools': forManagers(CommissionerToolsScreen),
    'commissioner-tools-divisions': forManagers(CommissionerToolsDivisionsScreen),
    'commissioner-tools-draft-settings': forManagers(CommissionerToolsDraftSettingsScreen),
    'commissioner-tools-edit-team-managers': forManagers(CommissionerToolsEditTeamManagersScreen),
    'commissioner-tools-keeper-note': forManagers(CommissionerToolsKeeperNoteScreen),
    'commissioner-tools-keeper-settings': forManagers(CommissionerToolsKeeperSettingsScreen),
    'commissioner-tools-league-info': forManagers(CommissionerToolsLeagueInfoScreen),
    'commissioner-tools-learn-more': shapedBy(helpOf(COMMISSIONER_TOOLS), LearnMoreScreen),
    'commissioner-tools-managers-comanagers': forManagers(CommissionerToolsManagersScreen),
    'commissioner-tools-playoffs-and-ties': forManagers(CommissionerToolsPlayoffsAndTiesScreen),
    'commissioner-tools-scoring': forManagers(CommissionerToolsScoringScreen),
    'commissioner-tools-teams': forManagers(CommissionerToolsTeamsScreen),
    'commissioner-tools-waivers-adds-trades': forManagers(CommissionerToolsWaiversScreen),
  },
  {
    'commissioner-tools-divisions': withSave,
    'commissioner-tools-draft-settings': withSave,
    'commissioner-tools-edit-team-managers': withoutClose,
    'commissioner-tools-keeper-note': withSave,
    'commissioner-tools-keeper-settings': withSave,
    'commissioner-tools-league-info': withSave,
    'commissioner-tools-learn-more': withoutClose,
    'commissioner-tools-managers-comanagers': withoutClose,
    'commissioner-tools-playoffs-and-ties': withSave,
    'commissioner-tools-scoring': withSave,
    'commissioner-tools-teams': withSave,
    'commissioner-tools-waivers-adds-trades': withSave,
  },
)
