import { getPlayer } from '@/domain/player/selectors'
import type { PlayerState, VuzazadPlayer } from '@/domain/player/types'
import { isPreGame } from '@/domain/qor/gameClock'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import type { PlayerVideosState } from './playerVideosSlice'
import type { StoryVideo } from './videos'

type Playlist = readonly StoryVideo[]

interface CurrentStories {
  readonly playerVideosState: Pick<PlayerVideosState, 'playerStoryVideos' | 'watchedStoryVideos'>
  readonly qorState: Pick<QorState, 'qorGames' | 'qorSchedule'>
  readonly season: string
  readonly week: number | undefined
}

interface OfPlayer extends CurrentStories {
  /** Default: all shows. */
  readonly includeShowNames?: readonly string[] | undefined
  readonly player: Pick<VuzazadPlayer, 'qorGlobalEntityId' | 'qorTeamId'> | null | undefined
}

export interface PlayerStoryVideos {
  /** Oldest first. */
  readonly playlist: Playlist
  /** Index of the first unwatched story; 0 if all are watched. */
  readonly index: number
  readonly allWatched: boolean
}

/** The player's current stories; null if there are none. */
export const getPlayerStoryVideos = ({
  includeShowNames,
  player,
  playerVideosState,
  qorState,
  season,
  week,
}: OfPlayer): PlayerStoryVideos | null => {
  const { playerStoryVideos, watchedStoryVideos } = playerVideosState
  const personId = player?.qorGlobalEntityId
  const stories = personId ? playerStoryVideos?.[personId] : undefined
  if (!stories) return null

  // A week's story is a preview of the player's game, so it only shows until kickoff.
  const qorGame = getQorGameByTeamId({ qorState, qorTeamId: player?.qorTeamId, season, week })
  const currentWeek = isPreGame(qorGame) ? `${week}` : undefined
  const shows = includeShowNames && new Set(includeShowNames.map((name) => name.toLowerCase()))
  const playlist = stories.filter(
    (story) =>
      (!shows || shows.has(story.showName.toLowerCase())) &&
      (!story.week || story.week === currentWeek),
  )
  if (!playlist.length) return null

  const firstUnwatched = playlist.findIndex(({ id }) => !watchedStoryVideos?.[id])
  const allWatched = firstUnwatched < 0
  return { playlist, index: allWatched ? 0 : firstUnwatched, allWatched }
}

/** For the stories' video player: one playlist or several, and where to start. */
export type StoryPlaylists = { readonly index: number } & (
  | { readonly playlist: Playlist; readonly playlistIndex?: undefined }
  | { readonly playlist: readonly Playlist[]; readonly playlistIndex: number }
)

interface OfGroup extends CurrentStories {
  readonly player: VuzazadPlayer | undefined
  /** The list that the player is in. Default: only the player's own stories. */
  readonly playerIds: readonly string[] | undefined
  readonly playerState: Pick<PlayerState, 'players'>
}

/** The stories of all players in the list. Playback starts with the player's own. */
export const getStoryPlaylists = ({
  player,
  playerIds = [],
  playerState,
  ...current
}: OfGroup): StoryPlaylists | null => {
  const own = getPlayerStoryVideos({ ...current, player })
  if (!own) return null
  const playlist: Playlist[] = []
  let playlistIndex = 0
  for (const playerId of playerIds) {
    const member = getPlayer({ playerId, playerState })
    if (member?.qorGlobalEntityId === player?.qorGlobalEntityId) playlistIndex = playlist.length
    const stories = getPlayerStoryVideos({ ...current, player: member })
    if (stories) playlist.push(stories.playlist)
  }
  const { index } = own
  return playlist.length ? { index, playlist, playlistIndex } : { index, playlist: own.playlist }
}
