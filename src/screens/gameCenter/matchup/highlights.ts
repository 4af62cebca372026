import type { VuzazadMatchup } from '@/domain/matchup/types'
import { getPlayer } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import type { PlayerVideosState } from '@/domain/playerVideos/playerVideosSlice'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import type { TeamRosterState } from '@/domain/teamRoster/types'

interface Sources {
  readonly matchup: VuzazadMatchup
  /** Of the user, who cares for his own players most. */
  readonly ownTeamId: string
  readonly players: PlayerState['players']
  readonly teamRosters: TeamRosterState['teamRosters']
  readonly videos: PlayerVideosState['videos']
}

const DEFENSE = 'DT'

/** The week's scenes with players of a matchup; in the user's own one, with those of his team. */
export const getMatchupHighlights = (sources: Sources) => {
  const { matchup, ownTeamId, players, teamRosters, videos } = sources
  const { awayTeamId = '', homeTeamId = '' } = matchup
  const { leagueId, week } = matchup.id
  const isOwn = [awayTeamId, homeTeamId].includes(ownTeamId)
  const persons = new Set(
    (isOwn ? [ownTeamId] : [homeTeamId, awayTeamId])
      .flatMap((teamId) =>
        getWeekRoster({ leagueId, teamId, teamRosterState: { teamRosters }, week }),
      )
      .filter(({ positionCategory }) => positionCategory !== DEFENSE)
      .map(({ playerId }) => getPlayer({ playerId, playerState: { players: players ?? null } }))
      .map((player) => player?.qorGlobalEntityId?.toLowerCase())
      .filter(Boolean),
  )
  return Object.values(videos?.[week] ?? {}).filter(({ personIds }) =>
    personIds.some((personId) => persons.has(personId)),
  )
}
