import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { CreateLeagueScreen } from './CreateLeagueScreen'

/** Founds a league. */
export const CreateLeagueStackNavigator = createFlowStack(NAVIGATORS.CREATE_LEAGUE, {
  [SCREENS.CREATE_LEAGUE.KEY]: withRouteParams(CreateLeagueScreen, () => ({})),
})
