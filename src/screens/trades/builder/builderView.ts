/*
 * Builds the teams that the builder's screens show: the user's own side and the possible partners,
 * each with its players of the selected week. The selector reads the current selection and the
 * needed slices from the state and passes them to `shapeView`, which does the joining and
 * filtering.
 */
import { isAbandoned } from '@/domain/league/roles'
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

/**
 * As a type guard it lets `filter` narrow the type too. Players without details or with an empty
 * id are left out.
 */
const isKnown = (player: PlayerDetail | undefined): player is TradedPlayer =>
  Boolean(player?.playerId)

export const getTradedPlayers = (
  playerIds: readonly string[],
  playerState: Slices['playerState'],
): TradedPlayer[] =>
  playerIds.map((playerId) => getPlayerDetail({ playerId, playerState })).filter(isKnown)

const shapeView = (id: SelectedId, tradeeTeamId: string | undefined, slices: Slices) => {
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
  const teams = Object.values(getLeague({ leagueId, leagueState })?.teams ?? {})
  const [own] = teams.filter((team) => team.id === teamId).map(sideOf)
  // Without a `tradeeTeamId` each team is compared with its own id and passes. An abandoned team
  // is removed even when it is the one asked for, which leaves the list empty.
  const others = teams
    .filter((team) => team.id !== teamId && team.id === (tradeeTeamId ?? team.id))
    .filter((team) => !isAbandoned(team))
    .map(sideOf)
  // One partner with players is enough for `isHeld`, so a single empty roster among many doesn't
  // hold it back.
  return {
    id,
    /** Whether the teams' players have been loaded. */
    isHeld: Boolean(own?.players.length) && others.some(({ players }) => players.length > 0),
    others,
    own,
  }
}

export type BuilderView = ReturnType<typeof shapeView>

/** A team with its players of the week. */
export type TradeSide = BuilderView['others'][number]

/** The user's team and the others, with their players. `tradeeTeamId` limits the others to one. */
export const createBuilderView = () => {
  // Each caller gets its own `update`, so screens that ask for different partners don't share one.
  const update = keptView(shapeView)
  return (state: RootState, tradeeTeamId?: string) =>
    update(getSelectedId(state), tradeeTeamId, slicesOf(state))
}
