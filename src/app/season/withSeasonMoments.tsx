import { useEffect, useRef, useSyncExternalStore } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getRecentState } from '@/api/vuzazad/actions/game'
import { unansweredChanges } from '@/api/vuzazad/request'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { reloadScreens } from '@/store/reloadScreens'
import type { AppThunk, RootState } from '@/store/types'
import { withCompanion } from '../withCompanion'
import { followDrafts } from './followDrafts'
import { nextLook } from './nextLook'

/** Checks the season and the user's drafts. Resolves with the pause before the next check. */
const followSeason = (): AppThunk<Promise<number>> => async (dispatch, getState) => {
  await dispatch(getRecentState())
  await dispatch(followDrafts())
  return nextLook(getState().gameState.vuzazad ?? {})
}

/** Returns a different text once loaded data is outdated, such as after a kickoff. */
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
  { followSeason, reloadScreens },
)

const SeasonMoments = (props: ConnectedProps<typeof connector>) => {
  const { followSeason, isOffline, reloadScreens } = props
  const unanswered = useSyncExternalStore(unansweredChanges.subscribe, unansweredChanges.get)
  const moment = `${props.moment} ${unanswered}`
  const known = useRef(moment)
  useEffect(() => {
    // Offline, the moment is forgotten, so that screens load again once the network is back.
    if (isOffline) known.current = ''
    if (isOffline || moment === known.current) return
    known.current = moment
    reloadScreens()
  }, [isOffline, reloadScreens, moment])
  useRepeatedLoad(!isOffline, followSeason)
  return null
}

/** Makes every screen in view load again when its data is outdated, such as after a kickoff. */
export const withSeasonMoments = withCompanion(connector(SeasonMoments))
