import type { LeagueSettings } from '@/domain/league/types'
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isUnderMaxRosterSize } from './layout'
import { isBenchSlot, isEmptySlot, isReserveSlot, isStarterSlot } from './places'
import type { TeamRoster, TeamRosterSlot } from './types'

/** What a move does to the players in the two slots. */
export const teamRosterDisplacementEnums = {
  none: 'NONE',
  /** The players change places. The source slot can be empty. */
  swap: 'SWAP',
  /** The player moves to an empty slot, or two players in the reserve change places. */
  fill: 'FILL',
  /** The target's player goes to the bench. */
  bumpTarget: 'BUMP_TARGET',
  /** The source's player goes to the bench. */
  bumpSource: 'BUMP_SOURCE',
} as const

export type TeamRosterDisplacement =
  (typeof teamRosterDisplacementEnums)[keyof typeof teamRosterDisplacementEnums]

const { bumpSource, bumpTarget, fill, none, swap } = teamRosterDisplacementEnums

interface End {
  readonly isFilled: boolean
  /** Whether the slot's player can play in the other slot. */
  readonly fits: boolean
  /** Whether the slot's player can go to the reserve. */
  readonly isReservable: boolean
}

interface Move {
  readonly source: End
  readonly target: End
  /** Whether the team has room for another player outside the reserve. */
  readonly hasRoom: boolean
}

type Rule = readonly [when: (move: Move) => boolean, then: TeamRosterDisplacement]

// The first matching rule decides. Without one, the move isn't possible. Moving a player out of the
// reserve needs room, unless another player moves into the reserve.
const RULES: Readonly<Record<string, readonly Rule[]>> = {
  'starter to starter': [
    [({ source, target }) => source.fits && !target.isFilled, fill],
    [({ source, target }) => target.fits && (source.fits || !source.isFilled), swap],
    [({ source, target }) => source.fits && target.isFilled, bumpTarget],
    [({ source, target }) => source.isFilled && target.fits, bumpSource],
  ],
  'starter to bench': [
    [({ target }) => !target.isFilled, fill],
    [({ target }) => target.fits, swap],
  ],
  'bench to starter': [
    [({ source }) => !source.isFilled, fill],
    [({ source }) => source.fits, swap],
  ],
  'starter to reserve': [
    [({ source, target }) => source.isReservable && !target.isFilled, fill],
    [({ source, target }) => source.isReservable && target.fits, swap],
    [({ source }) => source.isReservable, bumpTarget],
    [({ hasRoom, source, target }) => source.isFilled && target.fits && hasRoom, bumpSource],
    [({ hasRoom, target }) => target.fits && hasRoom, fill],
  ],
  'reserve to starter': [
    [({ source, target }) => target.isReservable && !source.isFilled, fill],
    [({ source, target }) => target.isReservable && source.fits, swap],
    [({ target }) => target.isReservable, bumpSource],
    [({ hasRoom, source, target }) => target.isFilled && source.fits && hasRoom, bumpTarget],
    [({ hasRoom, source }) => source.fits && hasRoom, fill],
  ],
  'bench to reserve': [
    [({ source, target }) => source.isReservable && !target.isFilled, fill],
    [({ source }) => source.isReservable, swap],
    [({ hasRoom, source }) => !source.isFilled && hasRoom, fill],
  ],
  'reserve to bench': [
    [({ source, target }) => target.isReservable && !source.isFilled, fill],
    [({ target }) => target.isReservable, swap],
    [({ hasRoom, target }) => !target.isFilled && hasRoom, fill],
  ],
  'reserve to reserve': [[() => true, fill]],
}

const kindOf = (place: TeamRosterSlot) => {
  if (isBenchSlot(place)) return 'bench'
  if (isReserveSlot(place)) return 'reserve'
  return isStarterSlot(place) ? 'starter' : ''
}

interface LineupMove {
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly playerState: Pick<PlayerState, 'players'>
  readonly sourceSlot: TeamRosterSlot
  readonly targetSlot: TeamRosterSlot
  readonly teamRoster: TeamRoster
}

/** What happens if the source's player moves to the target slot. */
export const getTeamRosterDisplacement = ({
  leagueSettings,
  playerState,
  sourceSlot,
  targetSlot,
  teamRoster,
}: LineupMove): TeamRosterDisplacement => {
  const isSamePlayer = sourceSlot.slot.playerId === targetSlot.slot.playerId
  // `isSamePlayer` is also true for two empty slots.
  if (!leagueSettings || sourceSlot === targetSlot || isSamePlayer) return none

  const endOf = (own: TeamRosterSlot, other: TeamRosterSlot): End => {
    const player = getPlayerDetail({ playerId: own.slot.playerId, playerState })
    return {
      isFilled: !isEmptySlot(own),
      fits: Boolean(player) && other.slotConfig.playerPositions.includes(player?.position ?? ''),
      isReservable: Boolean(player?.isReserveStatus),
    }
  }
  const move: Move = {
    source: endOf(sourceSlot, targetSlot),
    target: endOf(targetSlot, sourceSlot),
    hasRoom: isUnderMaxRosterSize({ leagueSettings, teamRoster }),
  }
  const rules = RULES[`${kindOf(sourceSlot)} to ${kindOf(targetSlot)}`] ?? []
  return rules.find(([when]) => when(move))?.[1] ?? none
}
