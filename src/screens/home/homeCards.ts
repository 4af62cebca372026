import { getUserId, isLoggedIn } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_DRAFT_ALLOW_LIVE,
  FEATURE_REACTIVATE_LEAGUE_MESSAGE,
} from '@/config/features/features'
import { isRegistrationOpen, type SeasonState } from '@/domain/game/selectors'
import { getAutopickCards, getLeagueCards } from '@/domain/league/leagueCards'
import { type HeldLeagues, isOverMaxTeams } from '@/domain/league/selectors'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'

type Sources = HeldLeagues & { readonly gameState: SeasonState; readonly userId: string }

const getCards = memoize(({ gameState, userId, ...leagueState }: Sources) => {
  const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)
  return {
    autopicks: getAutopickCards({ leagueState, userId }),
    leagues: getLeagueCards({
      canEnterDraft: isOn(FEATURE_DRAFT_ALLOW_LIVE),
      canReactivate: isOn(FEATURE_REACTIVATE_LEAGUE_MESSAGE),
      gameState,
      leagueState,
      userId,
    }),
  }
})

export type HomeCards = ReturnType<typeof getCards>

/** Whether another league can still be joined, and why not. */
export type Registration = 'open' | 'closed' | 'full'

const getRegistration = ({ gameState, leagueState, userState }: RootState): Registration => {
  // Until the season has loaded nobody is told that he is too late.
  if (gameState.vuzazad && !isRegistrationOpen(gameState)) return 'closed'
  return isOverMaxTeams({ leagueState, userId: getUserId(userState) }) ? 'full' : 'open'
}

/** Whether the leagues of whoever is signed in have come, and if not, whether they still may. */
const newsOfLeagues = ({ leagues, status }: HeldLeagues & { readonly status: string }) => {
  if (leagues) return 'known'
  return status.endsWith('_PENDING') ? 'awaited' : 'missing'
}

/** What home shows of the store; its cards are the same objects until a league changes. */
export const getHome = (state: RootState) => {
  const { gameState, leagueState, userState } = state
  // The status changes with every request; the leagues seldom do.
  const { status: _status, ...held } = leagueState
  return {
    cards: getCards({ ...held, gameState, userId: getUserId(userState) }),
    isSignedIn: isLoggedIn(userState),
    newsOfLeagues: newsOfLeagues(leagueState),
    registration: getRegistration(state),
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }
}
