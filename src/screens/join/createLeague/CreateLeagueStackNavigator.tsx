/*
 * Registers the form for a new league as the single route of its own flow stack.
 */
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { CreateLeagueScreen } from './CreateLeagueScreen'

export const CreateLeagueStackNavigator = createFlowStack(NAVIGATORS.CREATE_LEAGUE, {
  'create-league': CreateLeagueScreen,
})
