import { memoize } from '@/util/memoize'
import { isBenchSlotId } from '../roster/slots'
import type { DraftPlayers, DraftState, LiveDraftPlayer, LiveDraftRosterSlot } from './types'

type Slots = DraftState['rosterSlotIds']

/**
 * The positions that still have a place in the roster; undefined for all positions. All positions
 * are also open if no free player fits, such as when all kickers are taken and only their place is
 * left.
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

/** The positions that still have a place in the user's roster; undefined for all. */
export const getOpenPositions = ({ players, rosterSlotIds, teamId, teams }: DraftState) =>
  openPositions(teams[teamId]?.rosterSlots ?? NO_PLACES, rosterSlotIds, players)

type OpenPositions = ReturnType<typeof getOpenPositions>

export const hasPlaceFor = (
  open: OpenPositions,
  player: Pick<LiveDraftPlayer, 'position'> | undefined,
) => !open || open.has(player?.position ?? '')
