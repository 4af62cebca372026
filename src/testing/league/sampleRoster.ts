/*
 * Describes the roster slots of a small league and places players in them. Slot IDs tie the parts
 * together: `rosterSlots` configures each slot, `places` says how many of it there are, and
 * `entry` and `placeOf` put a player in one.
 */
import { benchRosterSlotConfig, reserveRosterSlotConfig } from '@/domain/constants'
import type { RosterSlotConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import type { RosterPlayerSlot, TeamRosterSlot } from '@/domain/roster/types'
import { sampleSettings as settingsOfLeague } from '@/testing/league/sampleReply'

// The roster of a small league: a quarterback, two running backs, a running back or wide receiver,
// two players on the bench and one in reserve.

const slotOf = (
  rosterSlotId: string,
  abbr: string,
  playerPositions: readonly string[],
): RosterSlotConfig => ({
  rosterSlotId,
  abbr,
  name: abbr,
  playerPositions,
  pluralDisplayName: '',
  positionCategory: 'O',
})

export const rosterSlots = {
  1: slotOf('1', 'QB', ['QB']),
  2: slotOf('2', 'RB', ['RB']),
  5: slotOf('5', 'W/R', ['RB', 'WR']),
  20: benchRosterSlotConfig,
  21: reserveRosterSlotConfig,
}

export type SlotId = keyof typeof rosterSlots

/**
 * The counts are texts and add up to seven places: 1 + 2 + 1 + 2 + 1.
 */
const places = { 1: '1', 2: '2', 5: '1', 20: '2', 21: '1' }

/**
 * `settings` comes last, so a `rosterSlots` in it replaces the whole list.
 */
export const sampleSettings = (settings: object = {}): LeagueSettings =>
  settingsOfLeague({
    endWeek: '17',
    rosterSlotIds: Object.keys(rosterSlots),
    rosterSlots: Object.entries(places).map(([rosterSlotId, num]) => ({ rosterSlotId, num })),
    startWeek: '1',
    ...settings,
  })

export const entry = (
  rosterSlotId: string,
  playerId: string,
  more: Partial<RosterPlayerSlot> = {},
): RosterPlayerSlot => ({
  isEditable: true,
  isReserveStatus: false,
  playerId,
  positionCategory: 'O',
  rosterSlotId,
  ...more,
})

/**
 * One ID gives both halves, so the entry and its configuration name the same slot unless `more`
 * changes it.
 */
export const placeOf = (
  slotId: SlotId,
  playerId: string,
  more?: Partial<RosterPlayerSlot>,
): TeamRosterSlot => ({
  slot: entry(String(slotId), playerId, more),
  slotConfig: rosterSlots[slotId],
})
