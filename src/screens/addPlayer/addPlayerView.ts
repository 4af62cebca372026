import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getPlayer } from '@/domain/player/selectors'
import { getDropRows, getRosterMove } from '@/domain/roster/dropRows'
import { isAddLocked } from '@/domain/roster/lock'
import { getDropCount, type RosterMove } from '@/domain/roster/room'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getClaimWeek } from '@/domain/waiver/claimWeek'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'

type Slices = Pick<
  RootState,
  'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState' | 'teamRosterState'
>

/** What the weeks have to do with it: when he comes, or from when on there is no place for him. */
const noteOnWeeks = (move: RosterMove, firstWeek: number, week: number) => {
  const isRoomAtFirst = getDropCount({ ...move, rosters: move.rosters.slice(0, 1) }) === 0
  if (isRoomAtFirst && getDropCount(move) > 0)
    return `Your roster is full from Week ${week + 1} on.`
  return firstWeek > week ? `He would join your team in Week ${firstWeek}.` : ''
}

const shapeView = (id: SelectedId, playerId: string, slices: Slices) => {
  const { playerState, teamRosterState } = slices
  const { leagueId, teamId, week } = id
  const inWeek = withLeagueOf(id, slices)
  const card = getPlayerCardProps({ ...inWeek, playerId })
  const waiverEndDate = getPlayer({ playerId, playerState })?.waiverEndDate
  const firstWeek = waiverEndDate ? getClaimWeek({ ...slices, ...id, waiverEndDate }) : week
  const move = getRosterMove(inWeek, { gets: [playerId], gives: [] }, firstWeek)
  const isLocked = !waiverEndDate && isAddLocked({ ...inWeek, ...id, playerId })
  return {
    /** The player who is to join the team. */
    card,
    /** Some lists tell nothing but his name and his points. */
    hasCard: !card.empty && Boolean(card.bye || card.advanced?.opponent.teamAbbr),
    hasRoom: getDropCount(move) === 0,
    hasRoster: Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week]),
    hidePlayerRank: inWeek.hidePlayerRank,
    id,
    /** His game has begun, so that he can be added in the next week only. */
    isLocked,
    /** Whom he could replace. */
    teamRoster: getDropRows(inWeek, move, firstWeek),
    /** Until then he can only be claimed. */
    waiverEndDate,
    weekNote: isLocked
      ? 'He is locked for this week and can be added when the next one begins.'
      : noteOnWeeks(move, firstWeek, week),
  }
}

export type AddPlayerView = ReturnType<typeof shapeView>

/** What the flow shows. Live points come every few seconds: whoever has made none stays the same. */
export const createAddPlayerView = () => {
  const update = keptView(shapeView)
  return (state: RootState, { playerId }: { readonly playerId: string }) => {
    const { gameState, leagueState, playerState, playerStatsState, qorState, teamRosterState } =
      state
    return update(getSelectedId(state), playerId, {
      gameState,
      leagueState,
      playerState,
      playerStatsState,
      qorState,
      teamRosterState,
    })
  }
}
