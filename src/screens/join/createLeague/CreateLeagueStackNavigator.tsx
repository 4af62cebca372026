import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { UpcomingScreen } from '@/screens/upcoming/UpcomingScreen'

/** Founds a league. */
export const CreateLeagueStackNavigator = createFlowStack(NAVIGATORS.CREATE_LEAGUE, {
  [SCREENS.CREATE_LEAGUE.KEY]: UpcomingScreen,
})
