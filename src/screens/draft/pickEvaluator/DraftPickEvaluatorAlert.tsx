/*
 * Shows the verdicts held in the store while other teams are picking. A verdict leaves the store
 * by its ID, either when its card closes or when the user's turn begins.
 */
import { useEffect } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Announcer } from '@/components/alerts/Announcer'
import { getIsOnClock } from '@/domain/draft/selectors'
import { hideDraftPickEvaluationAlert } from '@/domain/draftPicks/draftPicksSlice'
import type { RootState } from '@/store/types'
import { PickEvaluationCard } from './PickEvaluationCard'

const connector = connect(
  ({ draftPicksState: { alerts }, draftState }: RootState) => ({
    alerts,
    isOnClock: getIsOnClock(draftState),
  }),
  { hideDraftPickEvaluationAlert },
)

/**
 * In ms. Of a timeout of 6000, the announcer gets 5500, while the card asks for removal at 6000.
 */
const SLIDE_OUT_TIME = 500

/** Shows verdicts on the user's picks, each for a few seconds. */
export const BaseDraftPickEvaluatorAlert = (props: ConnectedProps<typeof connector>) => {
  const { alerts, hideDraftPickEvaluationAlert, isOnClock } = props
  // On the user's next turn, a verdict would cover the list of players.
  useEffect(() => {
    if (isOnClock) for (const { id } of alerts) hideDraftPickEvaluationAlert(id)
  }, [alerts, hideDraftPickEvaluationAlert, isOnClock])
  // Effects run after rendering, so without this the verdicts would be drawn once more as the turn
  // begins.
  if (isOnClock) return null
  return alerts.map((alert) => (
    <Announcer key={alert.id} show timeout={alert.timeout - SLIDE_OUT_TIME}>
      <PickEvaluationCard alert={alert} onClose={() => hideDraftPickEvaluationAlert(alert.id)} />
    </Announcer>
  ))
}

export const DraftPickEvaluatorAlert = connector(BaseDraftPickEvaluatorAlert)
