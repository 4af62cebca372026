import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { DUMMY_VIDEO_ID } from '../broadcast'
import type { VideoState } from '../nowPlaying/NowPlayingStore'
import type { VideoItem } from '../videoItem'

const FULL = { max: 1, value: 1 }

const progressOf = ({ adShowing, currentTime = 0, duration = 0, live }: VideoState) => {
  if (adShowing || live) return FULL
  return currentTime > 0 && duration ? { max: duration, value: currentTime } : null
}

/** What the strip of a docked player shows; no progress while nobody knows it. */
export const getDockView = (player: VideoState, item: VideoItem | undefined) => {
  const { adShowing = false, live = false, playing = false, videoPlayerProps } = player
  const canStop = !live || Boolean(videoPlayerProps?.enableTheoPlayer)
  return {
    canPause: item?.mcpID !== DUMMY_VIDEO_ID && !adShowing && canStop,
    color: live ? THEME_COLORS.RED_QOR : THEME_COLORS.BLUE_QOR_DIGITAL,
    live,
    playing,
    progress: progressOf(player),
    title: adShowing ? 'Ad' : item?.title,
  }
}
