/*
 * Loads the week's suggestions for the selected team and hands them to `PromoCard` with the load
 * status. `useLoad` decides when `load` runs, and the result is kept in local state.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getClaimixPlayers } from '@/api/vuzazad/actions/playerClaimix'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_CLAIMIX } from '@/config/features/features'
import { getSelectedId } from '@/domain/selected/selectors'
import { useLoad } from '@/loading/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { whenIdle } from '@/platform/system/idle'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { MINUTE } from '@/util/durations'
import { PromoCard } from './PromoCard'
import { type ClaimixEntry, shapeSuggestions } from './suggestions'

/**
 * The factory gives each mounted card its own `keep`, so cards don't share a remembered id.
 */
const connector = connect(() => {
  const keep = keptView((id: ReturnType<typeof getSelectedId>) => id)
  return (state: RootState) => ({ id: keep(getSelectedId(state)) })
})

interface Props extends FocusProps, Pick<ConnectedProps<typeof connector>, 'id'> {}

/**
 * A constant outside the component, so the empty list is the same object on each render.
 */
const NOBODY: readonly ClaimixEntry[] = []

/** A card with the two available players who would help the user's team most this week. */
export const BaseClaimixPromo = ({ id, isFocused }: Props) => {
  const { leagueId, teamId, week } = id
  const [suggestions, setSuggestions] = useState(NOBODY)
  const load = async () => {
    // The screen's own data loads first.
    await whenIdle()
    // An error becomes `null`, which `load` reports as `false` instead of throwing.
    const found = await getClaimixPlayers({
      interval: 'week',
      leagueId,
      playerStatus: 'available',
      sort: 'starterPointsPercentChange',
      teamId,
      week,
    }).catch(() => null)
    // After a failure, the earlier suggestions stay. Rostered players are removed here although
    // the request asks for available ones.
    if (found) setSuggestions(shapeSuggestions(found).filter(({ rostered }) => !rostered))
    return found !== null
  }
  const isShown = isFocused && teamId !== ''
  const { status } = useLoad(isShown, load, [leagueId, teamId], { maxAge: 5 * MINUTE })
  // This return must stay below the hooks, since React needs the same hooks on each render.
  if (!teamId || !FeatureService.shared.isKeyEnabled(FEATURE_CLAIMIX)) return null
  return <PromoCard status={status} suggestions={suggestions} />
}

export const ClaimixPromo = connector(BaseClaimixPromo)
