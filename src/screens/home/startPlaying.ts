/*
 * Describes the ways into a league as data and starts the one that was chosen. An entry of
 * `WAYS_IN` keeps texts, icon, destination and campaign together, so `startPlaying` takes it as it
 * is and needs no branch per way.
 */
import { askForAccount } from '@/auth/askForAccount'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'

/** How one gets into a league. */
export const WAYS_IN = [
  {
    label: 'homeScreen.joinLeague',
    longLabel: 'homeScreen.joinFreeLeague',
    spokenLabel: 'Join a free league',
    text: 'welcome.joinLeagueText',
    icon: ICON_TYPES.PLAYERS,
    navigator: NAVIGATORS.JOIN_LEAGUE,
    screen: SCREENS.JOIN_LEAGUE.KEY,
    campaign: 'qorid-nav-prm-home_join_a_league',
  },
  {
    label: 'homeScreen.createLeague',
    longLabel: 'homeScreen.createFreeLeague',
    spokenLabel: 'Create a free league',
    text: 'welcome.createLeagueText',
    icon: ICON_TYPES.TROPHY_FILL,
    navigator: NAVIGATORS.CREATE_LEAGUE,
    screen: SCREENS.CREATE_LEAGUE.KEY,
    campaign: 'qorid-nav-prm-home_create_a_league',
  },
] as const

/** Asks for a sign-in first when nobody is signed in. */
export const startPlaying = async ({ campaign, navigator, screen }: (typeof WAYS_IN)[number]) => {
  // Waits for the outcome of the request for an account. If it is falsy, the user stays where they
  // are.
  if (await askForAccount(campaign)) debouncedNavigate(navigator, { screen })
}
