import { memoize } from '@/util/memoize'
import { isBenchSlotId } from '../roster/slots'
import type { DraftPlayers, DraftState, LiveDraftPlayer, LiveDraftRosterSlot } from './types'

type Slots = DraftState['rosterSlotIds']

/**
 * The positions that still have a place in the roster. Undefined if any player can be drafted:
 * while the bench has room, or if none of the players left fits the open places.
 */
const openPositions = memoize(
  (places: readonly LiveDraftRosterSlot[], slots: Slots, players: DraftPlayers) => {
    const free = places.filter(({ pickId }) => !pickId).map(({ rosterSlotId }) => rosterSlotId)
    if (free.some(isBenchSlotId)) return undefined
    const open = new Set(
      slots
        .filter(({ rosterSlotId }) => free.includes(rosterSlotId))
        .flatMap(({ playerPositions }) => playerPositions),
    )
    const isWanted = ({ pickId, position }: LiveDraftPlayer) => !pickId && open.has(position ?? '')
    return Object.values(players).some(isWanted) ? open : undefined
  },
)

const NO_PLACES: readonly LiveDraftRosterSlot[] = []

/** The positions that the user can still draft; undefined if they can draft any player. */
export const getOpenPositions = ({ players, rosterSlotIds, teamId, teams }: DraftState) =>
  openPositions(teams[teamId]?.rosterSlots ?? NO_PLACES, rosterSlotIds, players)

type OpenPositions = ReturnType<typeof getOpenPositions>

export const hasPlaceFor = (
  open: OpenPositions,
  player: Pick<LiveDraftPlayer, 'position'> | undefined,
) => !open || open.has(player?.position ?? '')
