import { playerActions } from '@/store/actionTypes/player'
import { type ErrorMessages, withErrors } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
import { leagueNow } from '@/util/leagueTime'
import { doesExist } from '@/util/values'
import {
  type Content,
  type PlayerVideo,
  reduceStoryVideosResponse,
  reduceToPlayerVideoType,
  type StoryVideo,
  updateWatchedStoryVideo,
} from './videos'

export interface PlayerVideosState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  /** Videos of games: week → id → video. */
  readonly videos?: Readonly<Record<string, Readonly<Record<string, PlayerVideo>>>>
  /** Oldest first. */
  readonly storyVideos?: readonly StoryVideo[]
  /** Id of a person or club → recent stories. */
  readonly playerStoryVideos?: Readonly<Record<string, readonly StoryVideo[]>>
  /** Story id → when it was last watched, in ms since 1970. Kept after a restart. */
  readonly watchedStoryVideos?: Readonly<Record<string, number>>
}

export const getInitialPlayerVideosState = (): PlayerVideosState => ({
  errors: null,
  playerStoryVideos: {},
  status: playerActions.START,
})

interface VideosPayload {
  readonly params: {
    readonly personId?: string | null | undefined
    readonly week?: number | string | null | undefined
  }
  readonly response: { readonly items?: readonly (Content | null)[] } | null | undefined
}

const takeVideos = (
  state: PlayerVideosState,
  { params: { personId, week }, response }: VideosPayload,
): PlayerVideosState | null => {
  const videos = (response?.items ?? []).filter(doesExist).map(reduceToPlayerVideoType)
  // An empty reply for all players is stored, so that the week counts as loaded.
  if (!week || (personId && !videos.length)) return null
  const ofWeek = {
    ...state.videos?.[week],
    ...Object.fromEntries(videos.map((video) => [video.id, video])),
  }
  return keepUnchanged(state, { ...state, videos: { ...state.videos, [week]: ofWeek } })
}

export const playerVideosReducer = sliceReducer<PlayerVideosState>({
  initial: getInitialPlayerVideosState,
  operations: operations(playerActions, {
    GET_PLAYER_VIDEOS: { success: takeVideos, failure: withErrors },
    GET_VUZAZAD_STORY_VIDEOS: {
      // Live matchups reload the stories often. New objects would draw all players' pictures again.
      success: (state, items: readonly Content[]) =>
        keepUnchanged(state, { ...state, ...reduceStoryVideosResponse(items, leagueNow()) }),
      onReturn: null,
    },
  }),
  on: {
    [playerActions.SET_WATCHED_STORY_VIDEO_SUCCESS]: (
      state,
      { storyVideoId }: { readonly storyVideoId: string },
    ) => ({
      ...state,
      watchedStoryVideos: updateWatchedStoryVideo(
        state.watchedStoryVideos,
        storyVideoId,
        Date.now(),
      ),
    }),
    [playerActions.PURGE_ALL]: () => ({
      ...getInitialPlayerVideosState(),
      storyVideos: [],
      videos: {},
      watchedStoryVideos: {},
    }),
  },
})
