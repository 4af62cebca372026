import { getLeague, getLeagueSettings } from '@/domain/league/selectors'
import type { VuzazadTeam } from '@/domain/league/types'
import { getPlayerDetail, type PlayerDetail } from '@/domain/player/selectors'
import { getTeamRosterPlayers } from '@/domain/roster/rosterPlayers'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

const slicesOf = sliceReader('gameState', 'leagueState', 'playerState', 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

export type TradedPlayer = PlayerDetail & { readonly playerId: string }

const isKnown = (player: PlayerDetail | undefined): player is TradedPlayer =>
  Boolean(player?.playerId)

export const getTradedPlayers = (
  playerIds: readonly string[],
  playerState: Slices['playerState'],
): TradedPlayer[] =>
  playerIds.map((playerId) => getPlayerDetail({ playerId, playerState })).filter(isKnown)

const shapeView = (id: SelectedId, slices: Slices) => {
  const { leagueState } = slices
  const { leagueId, teamId, week } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const sideOf = (team: VuzazadTeam) => ({
    players: getTeamRosterPlayers({
      ...slices,
      id: { leagueId, teamId: team.id, week },
      leagueSettings,
    }).filter(isKnown),
    team,
  })
  const sides = Object.values(getLeague({ leagueId, leagueState })?.teams ?? {}).map(sideOf)
  return {
    id,
    others: sides.filter(({ team }) => team.id !== teamId),
    /** The user's own team. */
    own: sides.find(({ team }) => team.id === teamId),
  }
}

export type BuilderView = ReturnType<typeof shapeView>

/** A team with its players of the week. */
export type TradeSide = BuilderView['others'][number]

/** Who could be traded. */
export const createBuilderView = () => {
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}
