import { useState } from 'react'
import { getCurrentWeekGames, getGameScores } from '@/api/realLeague/weekActions'
import { FeatureService } from '@/config/features/FeatureService'
import { useSeasonMoment } from '@/navigation/seasonMoment'
import { usePolling } from '@/navigation/useRepeatedLoad'
import { useShown } from '@/navigation/useShown'
import { useStillWanted } from '@/navigation/useStillWanted'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { AppThunk } from '@/store/types'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'
import { findOffer, type Offer, type Wishes } from './findOffer'
import { getPollInterval } from './gamesInPlay'

/** Loads the week's games and the streams. If a load fails, the stored ones are used. */
export const loadGamesAndStreams = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(getCurrentWeekGames()), dispatch(getLiveStreamData())])

/** Loads the scores. Returns the best live stream, and the time in ms until the next search. */
export const lookForOffer =
  (wishes: Wishes): AppThunk<Promise<{ readonly offer: Offer | null; readonly pause: number }>> =>
  async (dispatch, getState) => {
    await dispatch(getGameScores())
    const now = Date.now()
    const isKeyEnabled = (key: string) => FeatureService.shared.isKeyEnabled(key)
    const state = getState()
    return {
      offer: findOffer({ ...state, isKeyEnabled, now }, wishes),
      pause: getPollInterval(state.qorState, now),
    }
  }

export interface OfferActions {
  readonly loadGamesAndStreams: () => Promise<unknown>
  readonly lookForOffer: (wishes: Wishes) => Promise<{ offer: Offer | null; pause: number }>
}

/**
 * The best live stream, updated while the app is in front; `undefined` until the first search ends.
 */
export const useOffer = (isOn: boolean, wishes: Wishes, actions: OfferActions) => {
  const isInFront = useIsInFront()
  const ask = useStillWanted()
  const [offer, setOffer] = useState<Offer | null>()
  const [loads, setLoads] = useState(0)

  const load = async () => {
    await actions.loadGamesAndStreams()
    setLoads((count) => count + 1)
  }
  // Loads again when the season moves on: a new week, for example, has other games.
  useShown(isOn && isInFront, load, [useSeasonMoment()])

  const look = async () => {
    const isWanted = ask()
    const found = await actions.lookForOffer(wishes)
    if (isWanted()) setOffer(found.offer)
    return found.pause
  }
  const { qorGameId, showBrivio } = wishes
  usePolling(isOn && isInFront && loads > 0, look, [loads, qorGameId, showBrivio])
  return offer
}
