/*
 * Derives what home shows of the user's leagues from the store: the cards of automatic drafts, the
 * league cards and the number of the user's league teams. `getLeagueCardData` picks the few parts
 * of the state that matter and passes them one by one to `getCards`, which compares results by
 * their data. The two feature flags are read at each call, because they don't come from the store.
 */
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_DRAFT_ALLOW_LIVE,
  FEATURE_REACTIVATE_LEAGUE_MESSAGE,
} from '@/config/features/features'
import { getAutopickCards, getLeagueCards } from '@/domain/league/leagueCards'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import type { LastLeagues } from '@/store/homeSlice'
import { hasSameData, keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'

export type HomeCards = LastLeagues['cards']

// Most loads change only the server's time and points. The cards then stay the same objects.
const getCards = keptView(
  (
    leagueState: HeldLeagues,
    vuzazad: RootState['gameState']['vuzazad'],
    teamMatchups: RootState['matchupState']['teamMatchups'],
    userId: string,
    canEnterDraft: boolean,
    canReactivate: boolean,
  ): HomeCards => {
    // A missing `vuzazad` leaves its key out instead of setting it to undefined. `teamMatchups`
    // below is treated alike, since spreading undefined adds nothing.
    const gameState = vuzazad ? { vuzazad } : {}
    return {
      autopicks: getAutopickCards({ gameState, leagueState, userId }),
      leagueCount: getLeagueTeamsByUserId({ leagueState, userId }).length,
      leagues: getLeagueCards({
        canEnterDraft,
        canReactivate,
        gameState,
        leagueState,
        matchupState: { ...(teamMatchups && { teamMatchups }) },
        userId,
      }),
    }
  },
  hasSameData,
)

/**
 * Cards of the user's leagues and automatic drafts. Returns the same object until a card changes.
 */
export const getLeagueCardData = ({ gameState, leagueState, matchupState, userState }: RootState) =>
  getCards(
    leagueState,
    gameState.vuzazad,
    matchupState.teamMatchups,
    getUserId(userState),
    FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_ALLOW_LIVE),
    FeatureService.shared.isKeyEnabled(FEATURE_REACTIVATE_LEAGUE_MESSAGE),
  )
