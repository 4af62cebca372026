import { memoize } from '@/util/memoize'
import { isBenchSlotId } from '../roster/slots'
import type { DraftPlayers, DraftState, LiveDraftPlayer, LiveDraftRosterSlot } from './types'

type Slots = DraftState['rosterSlotIds']

/**
 * The positions for which a roster still has a place; undefined when anybody may come. Should the
 * last kicker be gone, anybody may fill the place that nobody else fits.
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

/** Those for whom the user's own roster has a place. */
export const getOpenPositions = ({ players, rosterSlotIds, teamId, teams }: DraftState) =>
  openPositions(teams[teamId]?.rosterSlots ?? NO_PLACES, rosterSlotIds, players)

type OpenPositions = ReturnType<typeof getOpenPositions>

export const hasPlaceFor = (
  open: OpenPositions,
  player: Pick<LiveDraftPlayer, 'position'> | undefined,
) => !open || open.has(player?.position ?? '')
