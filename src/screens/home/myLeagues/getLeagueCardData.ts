import { getUserId } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_DRAFT_ALLOW_LIVE,
  FEATURE_REACTIVATE_LEAGUE_MESSAGE,
} from '@/config/features/features'
import { getAutopickCards, getLeagueCards } from '@/domain/league/leagueCards'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import type { LastLeagues } from '@/store/homeSlice'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'

export type HomeCards = LastLeagues['cards']

// Each load brings the server's time and new points, and seldom changes a card.
const getCards = keptView(
  (
    leagueState: HeldLeagues,
    vuzazad: RootState['gameState']['vuzazad'],
    teamMatchups: RootState['matchupState']['teamMatchups'],
    userId: string,
  ): HomeCards => {
    const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)
    return {
      autopicks: getAutopickCards({ leagueState, userId }),
      leagueCount: getLeagueTeamsByUserId({ leagueState, userId }).length,
      leagues: getLeagueCards({
        canEnterDraft: isOn(FEATURE_DRAFT_ALLOW_LIVE),
        canReactivate: isOn(FEATURE_REACTIVATE_LEAGUE_MESSAGE),
        gameState: vuzazad ? { vuzazad } : {},
        leagueState,
        matchupState: { ...(teamMatchups && { teamMatchups }) },
        userId,
      }),
    }
  },
)

/** One card for each league of the user and each of his automatic drafts; the same until one changes. */
export const getLeagueCardData = ({
  gameState,
  leagueState,
  matchupState,
  userState,
}: RootState) => {
  // The status changes with every request; the leagues seldom do.
  const { status: _status, ...held } = leagueState
  return getCards(held, gameState.vuzazad, matchupState.teamMatchups, getUserId(userState))
}
