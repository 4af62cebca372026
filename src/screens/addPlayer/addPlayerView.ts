import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getPlayer, getPlayerTeamId, getWaiverEnd } from '@/domain/player/selectors'
import { getDropRows, getRosterMove } from '@/domain/roster/dropRows'
import { isAddLocked } from '@/domain/roster/lock'
import { getDropCount } from '@/domain/roster/neededDrops'
import type { TeamRoster } from '@/domain/roster/types'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import {
  CLAIM_TOO_LATE,
  getClaimWeek,
  getDecisionTime,
  isClaimTooLate,
} from '@/domain/waiver/claimWeek'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { isolateName } from '@/util/isolateName'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState', 'tradeState')

type Slices = ReturnType<typeof slicesOf>

type MoveInWeeks = ReturnType<typeof getRosterMove>

/** Says in which week the player joins the team, or in which one the roster is full. */
const noteOnWeeks = (
  name: string,
  { weeks, ...move }: MoveInWeeks,
  firstWeek: number,
  week: number,
) => {
  const isFull = (roster: TeamRoster) => getDropCount({ ...move, rosters: [roster] }) > 0
  const fullWeek = weeks[move.rosters.findIndex(isFull)] ?? firstWeek
  if (fullWeek > firstWeek) return `Your roster is full in Week ${fullWeek}.`
  return firstWeek > week ? `${name} would join your team in Week ${firstWeek}.` : ''
}

const FULL = 'Your roster is full, and you can’t drop anyone right now.'

const shapeView = (id: SelectedId, playerId: string, slices: Slices) => {
  const { playerState, teamRosterState } = slices
  const { leagueId, teamId, week } = id
  const inWeek = withLeagueOf(id, slices)
  const card = getPlayerCardProps({ ...inWeek, playerId })
  const player = getPlayer({ playerId, playerState })
  const waiverEndDate = getWaiverEnd({ leagueId, player })
  const firstWeek = waiverEndDate ? getClaimWeek({ ...slices, ...id, waiverEndDate }) : week
  const move = getRosterMove(inWeek, { gets: [playerId], gives: [] }, firstWeek)
  const owner = getPlayerTeamId({ leagueId, player, week })
  const isLocked = !waiverEndDate && isAddLocked({ ...inWeek, ...id, playerId })
  const hasRoom = getDropCount(move) === 0
  const decidedAt = waiverEndDate ? getDecisionTime(waiverEndDate) : undefined
  const teamRoster = getDropRows(inWeek, move, firstWeek, decidedAt)
  const isStuck = !hasRoom && teamRoster.length > 0 && teamRoster.every((row) => row.card.disabled)
  const name = player?.name ? isolateName(player.name) : 'This player'
  const obstacle =
    // The add may have worked although its answer got lost.
    (owner && owner === teamId && `${name} is on your team.`) ||
    (owner && `${name} is already on another team.`) ||
    (isLocked && `${name} is locked for the rest of the week. Try again next week.`) ||
    (isClaimTooLate({ ...inWeek, ...id, waiverEndDate }) && CLAIM_TOO_LATE) ||
    (isStuck && FULL) ||
    ''
  return {
    /** The player to add. */
    card,
    /** Whether the whole card is known. Some lists have only a player's name and points. */
    hasCard: !card.empty && Boolean(card.bye || card.advanced?.opponent.teamAbbr),
    hasComing: move.isWhole,
    hasRoom,
    hasRoster: Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week]),
    hidePlayerRank: inWeek.hidePlayerRank,
    id,
    /** Whether the player can't be added now, no matter whom the user drops. */
    isBarred: obstacle !== '',
    /** The team's players. Those who can't be dropped are disabled. */
    teamRoster,
    /** Until this date, the player can only be claimed. */
    waiverEndDate,
    note: obstacle || noteOnWeeks(name, move, firstWeek, week),
  }
}

export type AddPlayerView = ReturnType<typeof shapeView>

/** What the flow shows. Players whose live points haven't changed aren't redrawn. */
export const createAddPlayerView = () => {
  const update = keptView(shapeView)
  return (state: RootState, { playerId }: { readonly playerId: string }) =>
    update(getSelectedId(state), playerId, slicesOf(state))
}
