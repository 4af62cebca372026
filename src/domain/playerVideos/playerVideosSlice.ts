import { playerActions } from '@/store/actionTypes/player'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface PlayerVideosState {
  readonly status: string
  /** Story → when it was last watched, in milliseconds; it outlives a restart. */
  readonly watchedStoryVideos?: Readonly<Record<string, number>>
}

export const getInitialPlayerVideosState = (): PlayerVideosState => ({
  status: playerActions.START,
})

export const playerVideosReducer = sliceReducer<PlayerVideosState>({
  initial: getInitialPlayerVideosState,
  on: { [playerActions.PURGE_ALL]: (state) => ({ ...state, watchedStoryVideos: {} }) },
  statuses: [
    playerActions.GET_PLAYER_VIDEOS_PENDING,
    playerActions.GET_PLAYER_VIDEOS_SUCCESS,
    playerActions.GET_PLAYER_VIDEOS_FAILURE,
    playerActions.GET_VUZAZAD_STORY_VIDEOS_PENDING,
    playerActions.GET_VUZAZAD_STORY_VIDEOS_SUCCESS,
    playerActions.GET_VUZAZAD_STORY_VIDEOS_FAILURE,
  ],
  foreground: pendingOnForeground(playerActions, ['GET_PLAYER_VIDEOS']),
})
