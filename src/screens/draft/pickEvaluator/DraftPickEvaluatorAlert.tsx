import { type ConnectedProps, connect } from 'react-redux'
import { Announcer } from '@/components/alerts/Announcer'
import { hideDraftPickEvaluationAlert } from '@/domain/draftPicks/draftPicksSlice'
import type { RootState } from '@/store/types'
import { PickEvaluationCard } from './PickEvaluationCard'

const connector = connect(({ draftPicksState: { alerts } }: RootState) => ({ alerts }), {
  hideDraftPickEvaluationAlert,
})

const SLIDE_OUT_TIME = 500

/** What there is to say of the user's last picks, each for some seconds. */
export const BaseDraftPickEvaluatorAlert = (props: ConnectedProps<typeof connector>) =>
  props.alerts.map((alert) => (
    <Announcer key={alert.id} show timeout={alert.timeout - SLIDE_OUT_TIME}>
      <PickEvaluationCard
        alert={alert}
        onClose={() => props.hideDraftPickEvaluationAlert(alert.id)}
      />
    </Announcer>
  ))

export const DraftPickEvaluatorAlert = connector(BaseDraftPickEvaluatorAlert)
