/*
 * Keeps one entry per league and team in storage, holding the hidden trade ids with the season and
 * week they were saved in. Reading compares these with the selected week and removes an entry that
 * doesn't match.
 */
import type { SelectedId } from '@/domain/selected/selectors'
import { syncStorage } from '@/platform/storage/storage'
import { textsOrNone } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

const keyOf = ({ leagueId, teamId }: SelectedId) => `trademachine-${leagueId}-${teamId}`

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    // Broken text then has no matching season or week, so the reader deletes it.
    return undefined
  }
}

/** The trades that the user has hidden this week. Those of an earlier week are deleted. */
export const readHiddenTrades = (id: SelectedId): ReadonlySet<string> => {
  const key = keyOf(id)
  const text = syncStorage.getItem(key)
  if (text === null) return new Set()
  const { season, trades, week } = recordAt(parse(text))
  if (season === id.season && week === id.week) return new Set(textsOrNone(trades))
  syncStorage.removeItem(key)
  return new Set()
}

export const saveHiddenTrades = (id: SelectedId, tradeIds: ReadonlySet<string>) => {
  const { season, week } = id
  // JSON would turn a Set into "{}", so the ids are written as an array.
  syncStorage.setItem(keyOf(id), JSON.stringify({ season, week, trades: [...tradeIds] }))
}
