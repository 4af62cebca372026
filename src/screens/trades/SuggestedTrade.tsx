import { useState } from 'react'
import type { SelectedId } from '@/domain/selected/selectors'
import { syncStorage } from '@/platform/storage/storage'
import { TradeCard } from './coach/TradeCard'
import type { TradesView } from './tradesView'

interface Props {
  readonly id: SelectedId
  readonly recommended: NonNullable<TradesView['recommended']>
}

const hiddenIn = ({ leagueId, teamId }: SelectedId) =>
  `hide-recommended-trade-${leagueId}-${teamId}`

/** What the coach suggests to the team, until the user has hidden it for the week. */
export const SuggestedTrade = ({ id, recommended }: Props) => {
  const key = hiddenIn(id)
  const week = String(id.week)
  const [isHidden, setHidden] = useState(() => syncStorage.getItem(key) === week)
  if (isHidden) return null
  const hide = () => {
    syncStorage.setItem(key, week)
    setHidden(true)
  }
  return <TradeCard {...recommended} branded onHide={hide} />
}
