import { benchRosterSlotConfig } from '@/domain/constants'
import type { LeagueSettings } from '@/domain/league/types'
import { getPlayerDetail } from '@/domain/player/selectors'
import { getTeamRosterDisplacement, teamRosterDisplacementEnums } from './displacement'
import { isUnderMaxRosterSize } from './layout'
import { isPlayerGameActiveOrOver, isPlayerLocked, type SeasonWeek } from './lock'
import { isBenchSlot, isEmptySlot, isReserveSlot } from './places'
import type { TeamRoster, TeamRosterSlot } from './types'

interface LineupMove extends SeasonWeek {
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly sourceSlot: TeamRosterSlot
  readonly teamRoster: TeamRoster
}

/**
 * Whether the slot's player can't move. `isPlayerLocked` is false in past weeks, which the lineup
 * editor can show after a reload in a browser.
 */
const isFixed = (move: Omit<LineupMove, 'sourceSlot'>, { slot: { playerId } }: TeamRosterSlot) =>
  isPlayerLocked({ ...move, playerId }) || isPlayerGameActiveOrOver({ ...move, playerId })

/** Whether the source's player can move to the target slot. */
export const isSwappable = ({
  sourceSlot,
  targetSlot,
  ...move
}: LineupMove & { readonly targetSlot: TeamRosterSlot }): boolean => {
  if (![sourceSlot, targetSlot].some((place) => isFixed(move, place))) {
    const displacement = getTeamRosterDisplacement({ ...move, sourceSlot, targetSlot })
    return displacement !== teamRosterDisplacementEnums.none
  }
  // Locked players can still move between bench and reserve, because that changes no points.
  if (isReserveSlot(sourceSlot)) return isBenchSlot(targetSlot)
  return (
    isBenchSlot(sourceSlot) &&
    isReserveSlot(targetSlot) &&
    Boolean(getPlayerDetail({ ...move, playerId: sourceSlot.slot.playerId })?.isReserveStatus)
  )
}

const emptyBenchSlot = ({ slot }: TeamRosterSlot): TeamRosterSlot => ({
  slot: {
    ...slot,
    isEditable: true,
    isReserveStatus: false,
    playerId: '',
    positionCategory: '',
    rosterSlotId: benchRosterSlotConfig.rosterSlotId,
  },
  slotConfig: benchRosterSlotConfig,
})

const slotPlayerCanGoToBench = (move: LineupMove) => {
  const { sourceSlot } = move
  if (isEmptySlot(sourceSlot) || isBenchSlot(sourceSlot)) return false
  if (isReserveSlot(sourceSlot)) return isUnderMaxRosterSize(move)
  return !isFixed(move, sourceSlot)
}

/**
 * The slots that the source's player can move to. Without a free slot on the bench, `bench` ends
 * with an additional one if the player can go there.
 */
export const filterMoveablePlayers = (move: LineupMove): TeamRoster => {
  if (!move.leagueSettings) return { bench: [], starters: [], reserve: [] }
  const isOffered = (targetSlot: TeamRosterSlot) => isSwappable({ ...move, targetSlot })
  const { bench, reserve, starters } = move.teamRoster
  const onBench = bench.filter(isOffered)
  const needsPlace = slotPlayerCanGoToBench(move) && !onBench.some(isEmptySlot)
  return {
    starters: starters.filter(isOffered),
    bench: needsPlace ? [...onBench, emptyBenchSlot(move.sourceSlot)] : onBench,
    reserve: reserve.filter(isOffered),
  }
}
