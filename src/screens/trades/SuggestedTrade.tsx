/*
 * Shows a suggested trade unless the user has hidden it this week. The week of hiding is kept in
 * storage, under a key for the league and team, and also in state, so that the card disappears at
 * once.
 */
import { useState } from 'react'
import type { SelectedId } from '@/domain/selected/selectors'
import { syncStorage } from '@/platform/storage/storage'
import { SuggestedTradeCard } from './coach/SuggestedTradeCard'
import type { TradesView } from './tradesView'

interface Props {
  readonly id: SelectedId
  readonly recommended: NonNullable<TradesView['recommended']>
}

const hiddenIn = ({ leagueId, teamId }: SelectedId) =>
  `hide-recommended-trade-${leagueId}-${teamId}`

/** Velora's suggestion for a trade. The user can hide it for the rest of the week. */
export const SuggestedTrade = ({ id, recommended }: Props) => {
  const key = hiddenIn(id)
  const week = String(id.week)
  // Storage is read only on mount. Another team therefore needs a new mount, which the `key` in
  // `TradesFooter` brings about.
  const [hiddenWeek, setHiddenWeek] = useState(() => syncStorage.getItem(key))
  // A stored "5" hides the card in week 5 but not in week 6.
  if (hiddenWeek === week) return null
  const hide = () => {
    syncStorage.setItem(key, week)
    setHiddenWeek(week)
  }
  return <SuggestedTradeCard {...recommended} branded onHide={hide} />
}
