import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getPlayer, getPlayerTeamId, getWaiverEnd } from '@/domain/player/selectors'
import { getDropRows, getRosterMove } from '@/domain/roster/dropRows'
import { isAddLocked } from '@/domain/roster/lock'
import { getDropCount } from '@/domain/roster/room'
import type { TeamRoster } from '@/domain/roster/types'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getClaimWeek } from '@/domain/waiver/claimWeek'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

type MoveInWeeks = ReturnType<typeof getRosterMove>

/** What the weeks have to do with it: when he comes, or from when on there is no place for him. */
const noteOnWeeks = ({ weeks, ...move }: MoveInWeeks, firstWeek: number, week: number) => {
  const isFull = (roster: TeamRoster) => getDropCount({ ...move, rosters: [roster] }) > 0
  const fullWeek = weeks[move.rosters.findIndex(isFull)] ?? firstWeek
  // Of the weeks between the next and the last nothing is known.
  if (fullWeek > week + 1) return `Your roster is full by Week ${fullWeek}.`
  if (fullWeek > firstWeek) return `Your roster is full from Week ${fullWeek} on.`
  return firstWeek > week ? `He would join your team in Week ${firstWeek}.` : ''
}

// Why he can't join the team now.
const LOCKED = 'He is locked for this week and can be added when the next one begins.'
const TAKEN = 'He already belongs to another team.'
const FULL = 'Your roster is full, and none of your players can be dropped now.'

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
  const teamRoster = getDropRows(inWeek, move, firstWeek)
  const isStuck = !hasRoom && teamRoster.length > 0 && teamRoster.every((row) => row.card.disabled)
  const obstacle =
    (owner && owner !== teamId && TAKEN) || (isLocked && LOCKED) || (isStuck && FULL) || ''
  return {
    /** The player who is to join the team. */
    card,
    /** Some lists tell nothing but his name and his points. */
    hasCard: !card.empty && Boolean(card.bye || card.advanced?.opponent.teamAbbr),
    hasComing: move.isWhole,
    hasRoom,
    hasRoster: Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week]),
    hidePlayerRank: inWeek.hidePlayerRank,
    id,
    /** The league would refuse him, whoever goes for him. */
    isBarred: obstacle !== '',
    /** Whom he could replace. */
    teamRoster,
    /** Until then he can only be claimed. */
    waiverEndDate,
    note: obstacle || noteOnWeeks(move, firstWeek, week),
  }
}

export type AddPlayerView = ReturnType<typeof shapeView>

/** What the flow shows. Live points come every few seconds: whoever has made none stays the same. */
export const createAddPlayerView = () => {
  const update = keptView(shapeView)
  return (state: RootState, { playerId }: { readonly playerId: string }) =>
    update(getSelectedId(state), playerId, slicesOf(state))
}
