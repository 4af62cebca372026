/*
 * Builds the flow for choosing a team logo, with one screen for the categories and one for a
 * single category.
 */
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { TeamLogosCategoryScreen } from './TeamLogosCategoryScreen'
import { TeamLogosScreen } from './TeamLogosScreen'

export const TeamLogosStackNavigator = createFlowStack(NAVIGATORS.TEAM_LOGOS, {
  'team-logos': TeamLogosScreen,
  'team-logos-category': TeamLogosCategoryScreen,
})
