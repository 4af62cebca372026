import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { DUMMY_VIDEO_ID } from '../broadcast'
import type { VideoState } from '../nowPlaying/NowPlayingStore'
import type { VideoItem } from '../videoItem'

const FULL = { max: 1, value: 1 }
const EMPTY = { max: 1, value: 0 }

const progressOf = (player: VideoState, audio: boolean) => {
  const { adShowing, currentTime = 0, duration = 0, live } = player
  if (adShowing && audio) return EMPTY
  if (adShowing || live) return FULL
  return currentTime > 0 && duration ? { max: duration, value: currentTime } : null
}

/**
 * What the strip of a docked player shows. `progress` is `null` before a film starts and after a
 * failure.
 */
export const getDockView = (player: VideoState, item: VideoItem | undefined, isSound = false) => {
  const audio = isSound || item?.audio === true
  const { adShowing = false, failure, live = false, playing = false, videoPlayerProps } = player
  const canStop = !live || audio || Boolean(videoPlayerProps?.enableTheoPlayer)
  const title = adShowing && !audio ? 'Ad' : item?.title
  return {
    canPause: item?.mcpID !== DUMMY_VIDEO_ID && !adShowing && !failure && canStop,
    // The colours are the same for every player, so that red always means live.
    color: live ? THEME_COLORS.RED_QOR : THEME_COLORS.BLUE_QOR_DIGITAL,
    live,
    playing,
    progress: failure ? null : progressOf(player, audio),
    title: failure || title,
  }
}
