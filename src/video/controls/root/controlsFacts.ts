import { isTablet } from '@/platform/system/device'
import type { ControlsProps } from '../controlsProps'
import type { ControlsSettings } from '../sets/controlsSettings'

export interface ControlsInput extends ControlsProps {
  /** The player is small, at the app's lower edge. */
  readonly isDocked?: boolean | undefined
  /** "remote" means a television. */
  readonly operatedBy: 'finger' | 'mouse' | 'remote'
  readonly platform: 'android' | 'ios' | 'web'
  readonly settings: ControlsSettings
}

const SEEK_DISTANCE = 10
const SMALL_CONTAINER_WIDTH = 416

/** What the controls need to know, worked out from the player's state. */
export const getControlsFacts = (player: ControlsInput, width = Number.POSITIVE_INFINITY) => {
  const { audio, duration = 0, fullscreen, largeAudio, loading, playlist } = player
  const { seekDistance = SEEK_DISTANCE } = player.settings
  const isLive = player.live || duration === Number.POSITIVE_INFINITY
  const isCasting = player.chromecastStatus?.connected ?? false
  const hasToStay = player.adShowing || player.endOfPlaylist || isCasting || audio
  return {
    canSkip: !isLive && (playlist?.length ?? 0) > 1,
    isAlwaysShown: player.isOptionsMenuOpen || player.showDrawer || largeAudio || hasToStay,
    isCasting,
    /** Only the picture shows: after a double tap, or if the page handles the taps. */
    isBare: !loading && ((player.doublePress && !audio) || player.onInlinePress !== undefined),
    isLive,
    /** False for live streams, ads and short videos, which have no seek buttons. */
    isSeekEnabled: !isLive && !player.adShowing && duration > 2 * seekDistance,
    isShown: player.controlsVisible || loading,
    isSmallContainer: width < SMALL_CONTAINER_WIDTH,
    /** The picture fills the screen of a phone. */
    isWholeScreen: fullscreen && !isTablet(),
    seekDistance,
  }
}

export type ControlsFacts = ReturnType<typeof getControlsFacts>
