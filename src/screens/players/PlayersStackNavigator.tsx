/*
 * Builds the stack of the players tab, whose only screen here gets its props from the route
 * through `filtersOfRoute`.
 */
import { NAVIGATORS } from '@/navigation/screens'
import { shapedBy } from '@/navigation/withRouteParams'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { AddPlayersScreen } from './AddPlayersScreen'
import { filtersOfRoute } from './playerFilters'

export const PlayersStackNavigator = createTabStack(NAVIGATORS.PLAYERS, {
  players: shapedBy(filtersOfRoute, AddPlayersScreen),
})
