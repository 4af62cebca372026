import { getPlayerByQorGlobalEntityId, getPlayerShortName } from '@/domain/player/selectors'
import type { PlayerState, VuzazadPlayer } from '@/domain/player/types'
import type { PlayerVideosState } from '@/domain/playerVideos/playerVideosSlice'
import type { StoryVideo } from '@/domain/playerVideos/videos'
import { getWeekRoster } from '@/domain/roster/weekRosters'
import { getSelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { parseDate } from '@/util/dates'
import { DAY } from '@/util/durations'
import { memoize } from '@/util/memoize'
import { doesExist, groupBy } from '@/util/values'

export interface StoryFilter {
  /** Full names of shows. Default: all shows. */
  readonly includeShowNames?: readonly string[] | undefined
  /** Includes stories without any player of the user's team. */
  readonly includeOffTeamPlayers?: boolean | undefined
}

const publishedAt = (video: StoryVideo | undefined) =>
  parseDate(video?.publishedTimestamp)?.getTime() ?? 0

/** What a tile shows of a player. Other data, such as news, can change without redrawing it. */
const shapePlayer = (player: VuzazadPlayer) => ({
  imageUrl: player.imageUrl,
  name: player.name,
  playerId: player.playerId,
  qorGlobalEntityId: player.qorGlobalEntityId,
  shortName: getPlayerShortName(player),
})

/** A story with the players in it, those of the user's team first. */
const castOf = (video: StoryVideo, playerState: PlayerState, rosterIds: readonly string[]) => {
  const players = [...video.players]
    .sort()
    .map((qorGlobalEntityId) => getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId }))
    .filter(doesExist)
    .map(shapePlayer)
  const isOwn = ({ playerId }: (typeof players)[number]) => rosterIds.includes(playerId ?? '')
  return {
    id: players.map(({ playerId }) => playerId).join(','),
    onTeam: players.some(isOwn),
    players: [...players.filter(isOwn), ...players.filter((player) => !isOwn(player))],
    video,
  }
}

type Cast = ReturnType<typeof castOf>

const shapeGroup = (
  [first, ...others]: readonly [Cast, ...Cast[]],
  watched: PlayerVideosState['watchedStoryVideos'],
) => {
  const { id, onTeam, players } = first
  const playerId = players[0]?.qorGlobalEntityId ?? ''
  const videos = [first, ...others].map(({ video }) => ({ ...video, onTeam, playerId }))
  const index = videos.findIndex((video) => !watched?.[video.id])
  return {
    id,
    /** Index of the first unwatched video, -1 if all are watched. */
    index,
    onTeam,
    players,
    timestamp: publishedAt(videos.at(-1)),
    videos,
    watched: index < 0,
  }
}

/** Stories about the same players, oldest first. */
export type PlayerStoryGroup = ReturnType<typeof shapeGroup>

/** Unwatched groups first, then those with the user's own players, then the newest. */
const compareGroups = (one: PlayerStoryGroup, other: PlayerStoryGroup) =>
  Number(one.watched) - Number(other.watched) ||
  Number(other.onTeam) - Number(one.onTeam) ||
  other.timestamp - one.timestamp

const groupStories = memoize(
  (
    stories: readonly StoryVideo[],
    watched: PlayerVideosState['watchedStoryVideos'],
    playerState: PlayerState,
    rosterIds: readonly string[],
    includeOffTeamPlayers: boolean,
  ) => {
    const casts = stories
      .map((video) => castOf(video, playerState, rosterIds))
      .filter(({ onTeam, players }) => players.length && (onTeam || includeOffTeamPlayers))
    return [...groupBy(casts, ({ id }) => id).values()]
      .flatMap(([first, ...others]) => (first ? [shapeGroup([first, ...others], watched)] : []))
      .sort(compareGroups)
  },
)

/** Memoised, because reading dates takes long, and the screen asks after every action. */
const withTimes = memoize((stories: readonly StoryVideo[]) =>
  stories.map((video) => ({ at: publishedAt(video), video })),
)

/** Stories of the last 24 hours, grouped by the players in them. */
export const getPlayerStoryGroups = (
  state: RootState,
  { includeOffTeamPlayers = false, includeShowNames }: StoryFilter,
  now: number,
) => {
  const { playerState, playerVideosState, teamRosterState } = state
  const { storyVideos = [], watchedStoryVideos } = playerVideosState
  const shows = includeShowNames && new Set(includeShowNames.map((name) => name.toLowerCase()))
  const fresh = withTimes(storyVideos)
    .filter(
      ({ at, video }) => at > now - DAY && (!shows || shows.has(video.showName.toLowerCase())),
    )
    .map(({ video }) => video)
  const roster = getWeekRoster({ ...getSelectedId(state), teamRosterState })
  const rosterIds = roster.map(({ playerId }) => playerId)
  return groupStories(fresh, watchedStoryVideos, playerState, rosterIds, includeOffTeamPlayers)
}
