import type { VuzazadMatchup } from '@/domain/matchup/types'
import { getPlayer } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import type { PlayerVideosState } from '@/domain/playerVideos/playerVideosSlice'
import { isPlayerGameActiveOrOver } from '@/domain/roster/lock'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import type { TeamRosterState } from '@/domain/teamRoster/types'
import type { RootState } from '@/store/types'

interface Shown {
  readonly matchup: VuzazadMatchup
  readonly ownTeamId: string
  readonly teamRosters: TeamRosterState['teamRosters']
}

interface Sources extends Shown {
  readonly players: PlayerState['players']
  readonly videos: PlayerVideosState['videos']
}

const DEFENSE = 'DT'

/** A matchup's players without defences; in the user's matchup, only those of the user's team. */
const getShownPlayers = ({ matchup, ownTeamId, teamRosters }: Shown) => {
  const { awayTeamId = '', homeTeamId = '', id } = matchup
  const isOwn = [awayTeamId, homeTeamId].includes(ownTeamId)
  return (isOwn ? [ownTeamId] : [homeTeamId, awayTeamId])
    .flatMap((teamId) => getWeekRoster({ ...id, teamId, teamRosterState: { teamRosters } }))
    .filter(({ positionCategory }) => positionCategory !== DEFENSE)
}

type Slices = Pick<RootState, 'playerState' | 'playerVideosState' | 'qorState' | 'teamRosterState'>

/**
 * Whether the week's videos haven't loaded, and a game of the shown players has begun. Before that,
 * there are no highlights.
 */
export const areHighlightsMissing = (
  { playerState, playerVideosState, qorState, teamRosterState: { teamRosters } }: Slices,
  shown: Omit<Shown, 'teamRosters'>,
) =>
  !playerVideosState.videos?.[shown.matchup.id.week] &&
  getShownPlayers({ ...shown, teamRosters }).some(({ playerId }) =>
    isPlayerGameActiveOrOver({ ...shown.matchup.id, playerId, playerState, qorState }),
  )

/** The week's videos that show players of the matchup. */
export const getMatchupHighlights = ({ players, videos, ...shown }: Sources) => {
  const persons = new Set(
    getShownPlayers(shown)
      .map(({ playerId }) => getPlayer({ playerId, playerState: { players: players ?? null } }))
      .map((player) => player?.qorGlobalEntityId?.toLowerCase())
      .filter(Boolean),
  )
  return Object.values(videos?.[shown.matchup.id.week] ?? {}).filter(({ personIds }) =>
    personIds.some((personId) => persons.has(personId)),
  )
}
