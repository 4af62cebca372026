import { getConfigArray } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { getCurrentSeason, getCurrentWeek } from '@/domain/game/selectors'
import { getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import {
  getPlayerStoryVideos,
  getStoryPlaylists,
  type StoryPlaylists,
} from '@/domain/playerVideos/playerStories'
import type { AppThunk, RootState } from '@/store/types'
import type { RingType } from './AvatarWithRing'

const currentStories = ({ gameState, playerVideosState, qorState }: RootState) => ({
  playerVideosState,
  qorState,
  season: getCurrentSeason(gameState),
  week: getCurrentWeek(gameState),
})

/**
 * The ring around the player's headshot. If the setting "player.stories.shows.inline" lists shows,
 * only their stories count.
 */
export const getRingType = (state: RootState, player: VuzazadPlayer | undefined): RingType => {
  if (!player || !FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) return 'none'
  const { configState } = state
  const includeShowNames = getConfigArray({ configState, key: 'player.stories.shows.inline' })
  const stories = getPlayerStoryVideos({ ...currentStories(state), includeShowNames, player })
  if (!stories) return 'none'
  return stories.allWatched ? 'inactive' : 'active'
}

/**
 * The current stories of the player, and of the others in the same list. Later changes don't affect
 * a running playlist.
 */
export const findStories =
  (
    qorGlobalEntityId: string | null | undefined,
    playerIds: readonly string[] | undefined,
  ): AppThunk<StoryPlaylists | null> =>
  (_dispatch, getState) => {
    const state = getState()
    const { playerState } = state
    const player = getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId })
    return getStoryPlaylists({ ...currentStories(state), player, playerIds, playerState })
  }
