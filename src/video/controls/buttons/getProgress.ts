import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import type { ControlsProps } from '../controlsProps'

type Playing = Pick<ControlsProps, 'adShowing' | 'audio' | 'currentTime' | 'duration'>

/**
 * How much of a video or audio has played; `null` for a video that hasn't started or whose length is
 * unknown. The bar is full for live streams and for ads in a video, but empty for ads in audio.
 */
export const getProgress = (player: Playing, isLive: boolean) => {
  const { adShowing, audio, currentTime, duration = 0 } = player
  const color = isLive ? THEME_COLORS.RED_QOR : THEME_COLORS.BLUE_QOR_DIGITAL
  if (adShowing || isLive) return { color, max: 1, value: adShowing && audio ? 0 : 1 }
  if (!audio && (currentTime <= 0 || !duration)) return null
  return { color, max: duration || 1, value: currentTime }
}
