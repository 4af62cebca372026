import { getUserId, isLoggedIn } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_QOR_EMPLOYEE_TOURNAMENT } from '@/config/features/features'
import {
  isLiveDraftLobbyOpen,
  isMockDraftLobbyOpen,
  isRegistrationOpen,
} from '@/domain/game/selectors'
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { getTeamManagerName } from '@/domain/league/names'
import { getLeagueTeamsByUserId, type HeldLeagues, isOverMaxTeams } from '@/domain/league/selectors'
import { leagueActions } from '@/store/actionTypes/league'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import { getContentItems, getOtherGames, isContentPending } from './homeContent'
import { getLeagueCardData } from './myLeagues/getLeagueCardData'

/** Whether another league can still be joined, and why not. */
export type Registration = 'open' | 'closed' | 'full'

const getRegistration = ({ gameState, leagueState, userState }: RootState): Registration => {
  // Until the season has loaded nobody is told that he is too late.
  if (gameState.vuzazad && !isRegistrationOpen(gameState)) return 'closed'
  return isOverMaxTeams({ leagueState, userId: getUserId(userState) }) ? 'full' : 'open'
}

const LEAGUE_LOADS: readonly string[] = [
  leagueActions.GET_USER_LEAGUES_AND_SETTINGS_PENDING,
  leagueActions.GET_USER_LEAGUES_PENDING,
]

/** How the load of the user's leagues stands, whichever screen began it. */
const getLeagueLoad = ({ leagueState, userState }: RootState) => {
  if (leagueState.leagues || !isLoggedIn(userState)) return 'done'
  return LEAGUE_LOADS.includes(leagueState.status) ? 'running' : 'failed'
}

const getOwnLeagues = memoize((leagueState: HeldLeagues, userId: string) => {
  const own = getLeagueTeamsByUserId({ leagueState, userId })
  return {
    leagueCount: own.length,
    tournamentTeams: own
      .filter(({ league }) => league.settings?.siteId === qorEmployeeSiteId)
      .map(({ league: { id: leagueId }, team }) => ({
        imageUrl: team.imageUrl,
        leagueId,
        managerName: getTeamManagerName({ leagueId, leagueState, teamId: team.id }),
        name: team.name ?? '',
        teamId: team.id,
      })),
  }
})

/** What home shows of the store; its records and lists are the same objects until they change. */
export const getHome = (state: RootState) => {
  const { debugState, gameState, leaderboardState, leagueState, userState } = state
  const { status: _status, ...held } = leagueState
  const hasTournament = FeatureService.shared.isKeyEnabled(FEATURE_QOR_EMPLOYEE_TOURNAMENT)
  return {
    ...getOwnLeagues(held, getUserId(userState)),
    cards: getLeagueCardData(state),
    connectionType: state.userPreferenceState.connectionType,
    contentItems: getContentItems(state.contentState),
    environment: debugState.environment,
    isContentPending: isContentPending(state.contentState),
    isLiveDraftLobbyOpen: isLiveDraftLobbyOpen(gameState),
    isMockDraftLobbyOpen: isMockDraftLobbyOpen(gameState),
    isSignedIn: isLoggedIn(userState),
    leagueLoad: getLeagueLoad(state),
    leaderboard: hasTournament ? leaderboardState.leaderboards?.[qorEmployeeSiteId] : undefined,
    otherGames: getOtherGames(state.contentState),
    registration: getRegistration(state),
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
    userState,
  }
}

export type Home = ReturnType<typeof getHome>
