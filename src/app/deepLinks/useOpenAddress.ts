import { useEffect, useState } from 'react'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { stepsTo } from '@/navigation/appAddresses'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, needsLeague, SCREENS } from '@/navigation/screens'
import { launchAddress } from '@/platform/system/links'
import { getStore } from '@/store/getStore'
import { isLoggedIn } from '@/store/userSelectors'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import { addresses, nameSelectedLeague } from './addresses'
import { signInForLink } from './signInForLink'

/** Screens and flows that are only for signed-in users, besides those that show a league. */
const FOR_MEMBERS: readonly string[] = [
  NAVIGATORS.DRAFT_CLIENT,
  NAVIGATORS.DRAFT_SETTINGS,
  NAVIGATORS.MOCK_DRAFT,
  NAVIGATORS.VELORA_DASHBOARD,
  SCREENS.EDIT_LEAGUE_ORDER.KEY,
  SCREENS.IMPERSONATE_USER.KEY,
  SCREENS.LEAGUE_PUSH_NOTIFICATIONS.KEY,
  SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY,
  SCREENS.LIVE_DRAFT_LOBBY.KEY,
  SCREENS.PUSH_NOTIFICATIONS.KEY,
]

/** The league that the page's address names, and whether its screen needs a signed-in user. */
const needs = () => {
  const state = addresses.getStateFromPath?.(launchAddress)
  const steps = state ? stepsTo(state) : []
  const showsLeague = steps.some(({ name }) => needsLeague(name))
  const leagueId = textOrEmpty(valueAt(steps.at(-1)?.params, 'leagueId'))
  return {
    account: showsLeague || steps.some(({ name }) => FOR_MEMBERS.includes(name)),
    leagueId: showsLeague ? leagueId : '',
  }
}

const isReady = () => {
  const { account, leagueId } = needs()
  const { selectedState, userState } = getStore().getState()
  const isSelected = !leagueId || leagueId === getSelectedLeagueId(selectedState)
  return isSelected && (!account || isLoggedIn(userState))
}

let isOpen = false
let opening: Promise<void> | undefined

const open = async () => {
  await signInForLink(needs().leagueId).catch(() => NavigationService.navigate(SCREENS.HOME.KEY))
  isOpen = true
}

/**
 * Whether the screen at the page's address can open. It waits until the user has signed in, if it
 * needs that, and until the league in the address is selected. If that fails, home opens.
 */
export const useOpenAddress = (hasStarted: boolean) => {
  const [, drawAgain] = useState(false)
  if (hasStarted && !opening) isOpen ||= isReady()
  const canOpen = hasStarted && isOpen
  useEffect(() => {
    if (!hasStarted) return
    if (canOpen) return nameSelectedLeague()
    opening ??= open()
    opening.then(() => drawAgain(true))
  }, [canOpen, hasStarted])
  return canOpen
}
