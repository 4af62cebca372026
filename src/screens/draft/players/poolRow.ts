/*
 * Turns one player and the shown columns into the data of a table row, taking the figures from
 * `getFigure` and the button's state from the move, the open roster places and a pick under way.
 */
import { hasPlaceFor } from '@/domain/draft/places'
import type { LiveDraftPlayer } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import type { StatGroup } from '@/domain/stats/statGroups'
import { textOrEmpty } from '@/util/conversions'
import { getFigure } from './playerFigures'
import type { PoolView } from './poolView'
import type { Move } from './useMove'

interface Shown
  extends Pick<PoolView, 'chosenId' | 'leagueId' | 'openPositions' | 'queue' | 'seasons'> {
  readonly move: Move
}

/** A player's row in the table, with the move that the user can make. */
export const getPoolRow = (
  player: LiveDraftPlayer,
  columns: readonly StatGroup[],
  { chosenId, leagueId, move, openPositions, queue, seasons }: Shown,
) => {
  const { byeWeek, name, pickId, playerId, position, qorGlobalEntityId, qorTeamAbbr } = player
  const shortName = getPlayerShortName(player)
  const statIds = columns.flatMap(({ list }) => list)
  // While a pick is under way, `useMove` disables the buttons, and the chosen player's row alone
  // shows 'PICKING' instead.
  const ownMove = playerId === chosenId ? 'PICKING' : move
  // Room on the roster matters only when a press would pick. Without a place, the same player
  // shows 'NO_PLACE' on the user's turn and 'QUEUE' between turns. For drafted players, 'NONE'
  // replaces the result below.
  const action = move === 'PICK' && !hasPlaceFor(openPositions, player) ? 'NO_PLACE' : ownMove
  const projected = player.projectedStats?.season?.[seasons.projectedStatSeason]
  return {
    leagueId,
    playerId,
    playerProps: {
      disabled: Boolean(pickId),
      // Without the ranks, which change with each pick and would redraw the player.
      player: { byeWeek, name, position, qorGlobalEntityId, qorTeamAbbr, shortName },
      showByeWeek: true,
    },
    stats: {
      ...Object.fromEntries(statIds.map((statId) => [statId, getFigure(player, statId, seasons)])),
      valueBasedHighlight: pickId ? '' : textOrEmpty(projected?.valueBasedHighlight),
      valueBasedRankUpdatedAt: pickId ? '' : textOrEmpty(projected?.valueBasedRankUpdatedAt),
    },
    vuzazadTeamAction: pickId ? 'NONE' : action,
    watching: queue.includes(playerId),
  }
}
