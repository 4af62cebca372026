/*
 * Shapes the slots of a roster for their cards, in three groups. `placeIn` looks up what all slots
 * have in common and returns a function that is then applied to each slot. Only the bench is
 * sorted afterwards; the starters and the reserve keep the roster's order.
 */
import { getLeagueSettings, getLeagueTeam } from '@/domain/league/selectors'
import type { ScoringConfig } from '@/domain/points/types'
import { isPlayerTeamRosterSlotEditable } from '@/domain/roster/editableSlots'
import type { TeamRoster, TeamRosterSlot } from '@/domain/roster/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings, LYNRIX } from '@/domain/team/selectors'
import type { RootState } from '@/store/types'
import { getRosterMyTeamPlayerCardProps } from '../playerCards/playerCardState'

interface InWeek
  extends Pick<
    RootState,
    'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState' | 'teamState'
  > {
  readonly id: SelectedId
  readonly scoringConfig: ScoringConfig
}

/** Creates a function that shapes a roster slot for its card. */
const placeIn = (inWeek: InWeek) => {
  const { id, leagueState } = inWeek
  // Looked up here and not in the returned function, so that it happens once for a roster. Without
  // settings, no slot counts as editable.
  const leagueSettings = getLeagueSettings({ leagueId: id.leagueId, leagueState })
  const team = getLeagueTeam({ id, leagueState })?.team
  return (rosterSlot: TeamRosterSlot) => {
    // Sets at most one of the two flags below: "optimized" the first, "swapped" or "added" the
    // second, and other values neither.
    const { updateType } = rosterSlot.slot
    return {
      basePlayerProps: getRosterMyTeamPlayerCardProps({ ...inWeek, rosterSlot }),
      optimized: updateType === 'optimized',
      rosterSlot,
      slotEditable:
        leagueSettings !== undefined &&
        isPlayerTeamRosterSlotEditable({ ...inWeek, ...id, leagueSettings, rosterSlot, team }),
      swapped: updateType === 'swapped' || updateType === 'added',
    }
  }
}

export type RosterPlace = ReturnType<ReturnType<typeof placeIn>>

/** Moves automatic substitutes to the end of the bench, in the order of `backups`. */
export const inOrderOfBackups = (bench: readonly RosterPlace[], backups: readonly string[]) => {
  // Gives -1 for an empty slot or a player who isn't a substitute, which puts them before the
  // first substitute at 0. With the backups b, a, a bench of a, c, b gets 1, -1, 0 and becomes c,
  // b, a.
  const turnOf = ({ basePlayerProps: { player } }: RosterPlace) =>
    player ? backups.indexOf(player.qorGlobalEntityId) : -1
  // Copies the bench first, because `sort` changes its array. Sorting is stable, so places with
  // equal turns keep their order, and without backups nothing moves.
  return [...bench].sort((one, other) => turnOf(one) - turnOf(other))
}

const backupsOf = ({ id, leagueState, teamState }: InWeek) => {
  const swapsBackups = getTeamSettings({ ...id, teamState })?.lynrix === LYNRIX.AUTO_SWAP_INACTIVES
  // Yields an empty list if the setting is off or the team has no substitutes, so the bench then
  // stays as it is.
  return (swapsBackups && getLeagueTeam({ id, leagueState })?.team.autoSwapPlayerIds) || []
}

export const getRosterPlaces = (inWeek: InWeek, { bench, reserve, starters }: TeamRoster) => {
  const placeOf = placeIn(inWeek)
  return {
    bench: inOrderOfBackups(bench.map(placeOf), backupsOf(inWeek)),
    reserve: reserve.map(placeOf),
    starters: starters.map(placeOf),
  }
}

export type RosterPlaces = ReturnType<typeof getRosterPlaces>
