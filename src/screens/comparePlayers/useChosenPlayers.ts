import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { trackingValues } from '@/tracking/trackingValues'

/** The ids of up to two selected players, the left one first. */
export const useChosenPlayers = (route: ParamsOf<'compare-players'>) => {
  const { fromAnalytics, playerId, selectedPlayerId } = route
  const [openedWith, setOpenedWith] = useState(playerId)
  const [playerIds, setPlayerIds] = useState<readonly string[]>(() => [
    ...new Set([playerId, selectedPlayerId].filter(Boolean)),
  ])
  // While this screen is still open below others, it may be opened again for another player.
  if (playerId && playerId !== openedWith) {
    setOpenedWith(playerId)
    setPlayerIds([playerId])
  }

  const siteSection = fromAnalytics.siteSection || 'compare'
  const track = useCallback(
    (chosen: readonly string[]) => {
      const pageDetail = chosen.length > 1 ? 'compare' : 'landing'
      const view = { ...trackingValues.view.comparePlayers, pageDetail, siteSection }
      Analytics.shared.trackView(view, true)
    },
    [siteSection],
  )
  const trackOpening = useEffectEvent(() => track(playerIds))
  useEffect(() => trackOpening(), [])

  const remove = useCallback(
    (removed: string) => setPlayerIds((held) => held.filter((chosen) => chosen !== removed)),
    [],
  )
  const toggle = useCallback(
    (toggled: string, wasChosen: boolean) => {
      if (wasChosen) {
        remove(toggled)
        return
      }
      const chosen = [...playerIds, toggled]
      setPlayerIds(chosen)
      track(chosen)
    },
    [playerIds, remove, track],
  )
  return { playerIds, remove, toggle }
}
