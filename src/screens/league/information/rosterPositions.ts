/*
 * Turns a league's roster slots into rows of position and number of places, with names looked up
 * by slot id in the game's `known` slots.
 */
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import type { Rule } from './RuleSection'

type Slots = NonNullable<GameState['vuzazadConfig']>['rosterSlots']
type Slot = LeagueSettings['rosterSlots'][string]

/**
 * Starts with a space so that it can follow the count directly: 2 places with limits 1 and 3 read
 * "2 (Min 1, Max 3)".
 */
const limitsOf = ({ max, min }: Slot) => {
  const limits = [min ? `Min ${min}` : '', max ? `Max ${max}` : ''].filter(Boolean)
  return limits.length ? ` (${limits.join(', ')})` : ''
}

interface Roster {
  readonly known: Slots | undefined
  readonly rosterSlots: LeagueSettings['rosterSlots'] | undefined
  /** Shows abbreviations, and no limits. */
  readonly isBrief?: boolean
}

/** The roster's places. If two slots have the same title, only the later one is shown. */
export const reduceRosterPositionsForDisplay = ({
  isBrief = false,
  known,
  rosterSlots = {},
}: Roster): Rule[] => {
  const places = Object.values(rosterSlots).map((slot) => {
    // `||` falls back to the id for an unknown slot and for an empty name alike.
    const title = known?.[slot.id]?.[isBrief ? 'abbr' : 'name'] || slot.id
    return [title, `${slot.num ?? ''}${isBrief ? '' : limitsOf(slot)}`] as const
  })
  // The Map keeps a repeated title at its first position with its last value. This also makes the
  // titles unique, as the keys in `RuleRows` need.
  return [...new Map(places)].map(([title, value]) => ({ isVerbatim: true, title, value }))
}
