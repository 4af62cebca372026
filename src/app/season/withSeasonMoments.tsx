import { useEffect, useRef, useSyncExternalStore } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getRecentState } from '@/api/vuzazad/actions/game'
import { lookAnew } from '@/api/vuzazad/actions/lookAnew'
import { unansweredChanges } from '@/api/vuzazad/request'
import { useRepeatedLoad } from '@/navigation/useRepeatedLoad'
import type { AppThunk, RootState } from '@/store/types'
import { withCompanion } from '../withCompanion'
import { followDrafts } from './followDrafts'
import { nextLook } from './nextLook'

/** Asks the league how the season stands; resolves with the pause until the next time. */
const followSeason = (): AppThunk<Promise<number>> => async (dispatch, getState) => {
  await dispatch(getRecentState('quietly'))
  await dispatch(followDrafts())
  return nextLook(getState().gameState.vuzazad ?? {})
}

/** Each of them changes with a moment from which on older loads no longer hold. */
const momentOf = ({ flowState, gameState }: RootState) => {
  const { currentWeek, isWeekGamesCompleted, nextGameStartTime } = gameState.vuzazad ?? {}
  const { tradesUpdatedTimestamp, waiversUpdatedTimestamp } = flowState
  return [
    ...[currentWeek, isWeekGamesCompleted, nextGameStartTime],
    ...[tradesUpdatedTimestamp, waiversUpdatedTimestamp],
  ].join()
}

const connector = connect(
  (state: RootState) => ({
    isOffline: state.userPreferenceState.connectionType === 'none',
    moment: momentOf(state),
  }),
  { followSeason, lookAnew },
)

const SeasonMoments = (props: ConnectedProps<typeof connector>) => {
  const { followSeason, isOffline, lookAnew } = props
  const unanswered = useSyncExternalStore(unansweredChanges.subscribe, unansweredChanges.get)
  const moment = `${props.moment} ${unanswered}`
  const known = useRef(moment)
  useEffect(() => {
    // Whatever happens without the network is asked for as soon as it is back.
    if (isOffline) known.current = ''
    if (isOffline || moment === known.current) return
    known.current = moment
    lookAnew()
  }, [isOffline, lookAnew, moment])
  useRepeatedLoad(!isOffline, followSeason)
  return null
}

/** Has every screen in view bring itself up to date when the season has moved on. */
export const withSeasonMoments = withCompanion(connector(SeasonMoments))
