import { getUserId, isLoggedIn } from '@/auth/userSelectors'
import { isLiveDraftLobbyOpen, isRegistrationOpen } from '@/domain/game/selectors'
import { isOverMaxTeams } from '@/domain/league/selectors'
import type { RootState } from '@/store/types'
import { getContentItems, HOME_FEED } from './homeContent'
import { getLeagueCardData } from './myLeagues/getLeagueCardData'

/** Whether another league can still be joined, and why not. */
export type Registration = 'open' | 'closed' | 'full'

const getRegistration = ({ gameState, leagueState, userState }: RootState): Registration => {
  // Until the season has loaded nobody is told that he is too late.
  if (gameState.vuzazad && !isRegistrationOpen(gameState)) return 'closed'
  return isOverMaxTeams({ leagueState, userId: getUserId(userState) }) ? 'full' : 'open'
}

/** Whether home can tell which leagues the user plays in, if any. */
export const areLeaguesKnown = ({ leagueState, userState }: RootState) =>
  !isLoggedIn(userState) || leagueState.leagues !== undefined

/** What home shows of the store; its records and lists are the same objects until they change. */
export const getHome = (state: RootState) => {
  const { contentState, gameState, userState } = state
  return {
    areLeaguesKnown: areLeaguesKnown(state),
    areStoriesComplete: contentState.mixed[HOME_FEED]?.complete ?? false,
    cards: getLeagueCardData(state),
    contentItems: getContentItems(contentState),
    isLiveDraftLobbyOpen: isLiveDraftLobbyOpen(gameState),
    isSignedIn: isLoggedIn(userState),
    registration: getRegistration(state),
  }
}

export type Home = ReturnType<typeof getHome>
