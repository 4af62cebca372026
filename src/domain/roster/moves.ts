import { benchRosterSlotConfig } from '@/domain/constants'
import type { LeagueSettings } from '@/domain/league/types'
import { getPlayer, getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isActiveGame, isGameOver, isGameRosterLocked } from '@/domain/qor/gameClock'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import { getTeamRosterDisplacement, teamRosterDisplacementEnums } from './displacement'
import { isUnderMaxRosterSize } from './layout'
import { isBenchSlot, isEmptySlot, isReserveSlot } from './places'
import type { TeamRoster, TeamRosterSlot } from './types'

interface InWeek {
  readonly playerState: Pick<PlayerState, 'players'>
  readonly qorState: QorState
  readonly season: string
  readonly week: number
}

/** Whether the player can no longer be moved because of his game; never so in a bye week. */
export const isPlayerGameActiveOrOver = ({
  playerId,
  playerState,
  ...inWeek
}: InWeek & { readonly playerId: string }): boolean => {
  const qorTeamId = getPlayer({ playerId, playerState })?.qorTeamId
  const game = getQorGameByTeamId({ ...inWeek, qorTeamId })
  return isGameRosterLocked(game) || isActiveGame(game) || isGameOver(game)
}

interface LineupMove extends InWeek {
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly sourceSlot: TeamRosterSlot
  readonly teamRoster: TeamRoster
}

/** Whether a place is offered to the source's player. */
export const isSwappable = ({
  sourceSlot,
  targetSlot,
  ...move
}: LineupMove & { readonly targetSlot: TeamRosterSlot }): boolean => {
  const isLocked = [sourceSlot, targetSlot].some(({ slot: { playerId } }) =>
    isPlayerGameActiveOrOver({ ...move, playerId }),
  )
  if (!isLocked) {
    const displacement = getTeamRosterDisplacement({ ...move, sourceSlot, targetSlot })
    return displacement !== teamRosterDisplacementEnums.none
  }
  // Who has played may still make room: between bench and reserve nobody's points change.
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

const slotPlayerCanGoToBench = ({ leagueSettings, sourceSlot, teamRoster }: LineupMove) =>
  !isEmptySlot(sourceSlot) &&
  !isBenchSlot(sourceSlot) &&
  (!isReserveSlot(sourceSlot) || isUnderMaxRosterSize({ leagueSettings, teamRoster }))

/** The places that the source's player can move to; a free one on the bench comes last there. */
export const filterMoveablePlayers = (move: LineupMove): TeamRoster => {
  if (!move.leagueSettings) return { bench: [], starters: [], reserve: [] }
  const { bench, reserve, starters } = move.teamRoster
  const isOffered = (targetSlot: TeamRosterSlot) => isSwappable({ ...move, targetSlot })
  const freePlace = slotPlayerCanGoToBench(move) ? [emptyBenchSlot(move.sourceSlot)] : []
  return {
    starters: starters.filter(isOffered),
    bench: [...bench.filter(isOffered), ...freePlace],
    reserve: reserve.filter(isOffered),
  }
}
