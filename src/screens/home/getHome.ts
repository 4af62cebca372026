import { isLiveDraftLobbyOpen, isRegistrationClosed } from '@/domain/game/selectors'
import {
  getApplications,
  getLeagueTeamsByUserId,
  type HeldLeagues,
  isLeagueListKnown,
  isOverMaxTeams,
} from '@/domain/league/selectors'
import { getInvitations } from '@/screens/join/invitations'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { getContentItems, HOME_FEED } from './homeContent'
import { getLeagueCardData } from './myLeagues/getLeagueCardData'

/** Whether the user can join another league. "full": they have as many teams as allowed. */
export type Registration = 'open' | 'closed' | 'full'

const getRegistration = ({ gameState, leagueState, userState }: RootState): Registration => {
  // Registration counts as open until the season has loaded.
  if (isRegistrationClosed(gameState)) return 'closed'
  return isOverMaxTeams({ leagueState, userId: getUserId(userState) }) ? 'full' : 'open'
}

/** Whether home can tell which leagues the user plays in, if any. */
export const areLeaguesKnown = ({ leagueState, userState }: RootState) =>
  !isLoggedIn(userState) || isLeagueListKnown(leagueState)

/** Whether all leagues have their settings, which say when their season is over. */
const areSettingsKnown = keptView((leagues: NonNullable<HeldLeagues['leagues']>, userId: string) =>
  getLeagueTeamsByUserId({ leagueState: { leagues }, userId }).every(
    ({ league }) => league.settings,
  ),
)

const joining = keptView(
  (
    applications: ReturnType<typeof getApplications>,
    invitations: ReturnType<typeof getInvitations>,
  ) => ({ applications, invitations }),
)

const getJoining = (state: RootState) =>
  joining(
    getApplications({ leagueState: state.leagueState, userId: getUserId(state.userState) }),
    getInvitations(state),
  )

/** The data that home shows. Its records and lists stay the same objects until they change. */
export const getHome = (state: RootState) => {
  const { contentState, gameState, userState } = state
  return {
    areLeaguesKnown: areLeaguesKnown(state),
    areSettingsKnown: areSettingsKnown(state.leagueState.leagues ?? {}, getUserId(userState)),
    areStoriesComplete: contentState.mixed[HOME_FEED]?.complete ?? false,
    cards: getLeagueCardData(state),
    contentItems: getContentItems(contentState),
    isLiveDraftLobbyOpen: isLiveDraftLobbyOpen(gameState),
    isSignedIn: isLoggedIn(userState),
    joining: getJoining(state),
    registration: getRegistration(state),
  }
}

export type Home = ReturnType<typeof getHome>
