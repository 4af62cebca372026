import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DRAFT_PICK_EVALUATOR } from '@/config/features/features'
import { draftFormat } from '@/domain/constants'
import type { DraftState } from '@/domain/draft/types'
import { showDraftPickEvaluationAlert } from '@/domain/draftPicks/draftPicksSlice'
import { getCurrentSeason } from '@/domain/game/selectors'
import type { AppThunk } from '@/store/types'
import { valueAt } from '@/util/shapeRecord'

const SHOWN_FOR = 6000

/**
 * Compares the latest pick's round with the one in which the player is picked on average.
 * `undefined` if both are the same, if the average is unknown, or if the pick is another team's.
 */
export const comparePick = (draftState: DraftState, season: string) => {
  const { draftResultsPickIds, mockDraft, picks, players, rounds, teamId, teams } = draftState
  const pick = picks[draftResultsPickIds.at(-1) ?? '']
  if (!pick || pick.pickedTeamId !== teamId) return undefined
  const { researchStats } = players[pick.playerId ?? ''] ?? {}
  const average = Math.round(
    Number(valueAt(researchStats, 'season', season, 'averageDraftPosition')),
  )
  if (!average) return undefined
  const numberOfTeams = Object.keys(teams).length
  // Each team picks once a round. The average also counts drafts with more picks than this one.
  const averageDraftRound = Math.min(Math.ceil(average / numberOfTeams), rounds.length)
  const compareDraftRoundValue = averageDraftRound - pick.round
  return compareDraftRoundValue
    ? {
        averageDraftRound,
        compareDraftRoundValue,
        currentDraftRound: pick.round,
        mockDraft,
        numberOfTeams,
      }
    : undefined
}

/** Shows a verdict if the latest pick is the user's and isn't in the player's average round. */
export const evaluatePick = (): AppThunk => (dispatch, getState) => {
  const { draftState, gameState } = getState()
  const isWanted =
    draftState.userDraftPickEvaluatorDisplay &&
    draftState.info?.draftFormat === draftFormat.standard &&
    FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_PICK_EVALUATOR)
  const comparison = isWanted && comparePick(draftState, getCurrentSeason(gameState))
  if (comparison) dispatch(showDraftPickEvaluationAlert({ ...comparison, timeout: SHOWN_FOR }))
}
