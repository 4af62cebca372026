import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getPlayer } from '@/domain/player/selectors'
import { isUnderMaxRosterSize } from '@/domain/roster/layout'
import { getRosterRows } from '@/domain/roster/rosterRows'
import { getTeamRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'

type Slices = Pick<
  RootState,
  'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState' | 'teamRosterState'
>

const shapeView = (id: SelectedId, playerId: string, slices: Slices) => {
  const { playerState, teamRosterState } = slices
  const { leagueId, teamId, week } = id
  const inWeek = withLeagueOf(id, slices)
  const { hidePlayerRank, leagueSettings } = inWeek
  const teamRoster = getTeamRoster(inWeek)
  /** Without the league's rules the undroppable players are taken at their word. */
  const droppingPlayer = leagueSettings?.undroppableList ?? true
  const card = getPlayerCardProps({ ...inWeek, playerId })
  return {
    /** The player who is to join the team. */
    card,
    /** Some lists tell nothing but his name and his points. */
    hasCard: !card.empty && Boolean(card.bye || card.advanced?.opponent.teamAbbr),
    hasRoom: Boolean(leagueSettings) && isUnderMaxRosterSize({ leagueSettings, teamRoster }),
    hasRoster: Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week]),
    hidePlayerRank,
    id,
    /** Whom he could replace. */
    teamRoster: getRosterRows({ droppingPlayer, inWeek, teamRoster }),
    /** Until then he can only be claimed. */
    waiverEndDate: getPlayer({ playerId, playerState })?.waiverEndDate,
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
