import { useState } from 'react'
import { getCurrentWeekGames, getGameScores } from '@/api/realLeague/weekActions'
import { FeatureService } from '@/config/features/FeatureService'
import { useSeasonMoment } from '@/loading/seasonMoment'
import { usePolling } from '@/loading/useRepeatedLoad'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { AppThunk } from '@/store/types'
import { leagueNow } from '@/util/leagueTime'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'
import { untilNextAiring } from '../onAir'
import { findOffer, type Offer, type Wishes } from './findOffer'
import { getPollInterval } from './gamesInPlay'

/** Loads the week's games and the streams. If a load fails, the stored ones are used. */
export const loadGamesAndStreams = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(getCurrentWeekGames()), dispatch(getLiveStreamData())])

interface Search {
  /** The best live stream. Null if nothing is live, `undefined` if that isn't known. */
  readonly offer: Offer | null | undefined
  /** Time until the next search, in ms. */
  readonly pause: number
}

/** Loads the scores, and looks for the best live stream. */
export const lookForOffer =
  (wishes: Wishes): AppThunk<Promise<Search>> =>
  async (dispatch, getState) => {
    await dispatch(getGameScores())
    const now = leagueNow()
    const isKeyEnabled = (key: string) => FeatureService.shared.isKeyEnabled(key)
    const state = getState()
    const { liveVideoState, qorState } = state
    const hasLoaded = liveVideoState.liveStreams && qorState.currentWeekGames
    return {
      offer: findOffer({ ...state, isKeyEnabled, now }, wishes) ?? (hasLoaded ? null : undefined),
      // A show can begin or end long before the next kickoff.
      pause: Math.min(
        getPollInterval(qorState, now),
        untilNextAiring(liveVideoState.liveStreams, now),
      ),
    }
  }

export interface OfferActions {
  readonly loadGamesAndStreams: () => Promise<unknown>
  readonly lookForOffer: (wishes: Wishes) => Promise<Search>
}

/**
 * The best live stream, updated while the app is in front; `undefined` while it isn't known.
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
