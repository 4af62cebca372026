import { isTablet } from '@/platform/system/device'
import type { ControlsProps } from '../controlsProps'
import type { ControlsSettings } from '../sets/controlsSettings'

export interface ControlsInput extends ControlsProps {
  /** Plays small, at the foot of the page. */
  readonly isDocked?: boolean | undefined
  /** With what the viewer reaches them: a television has a remote control. */
  readonly operatedBy: 'finger' | 'mouse' | 'remote'
  readonly platform: 'android' | 'ios' | 'web'
  readonly settings: ControlsSettings
}

const SEEK_DISTANCE = 10
const SMALL_CONTAINER_WIDTH = 416

/** What follows for the controls from how their player stands. */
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
    /** The picture is all that counts: after a leap, or where a tap on it means something else. */
    isBare: !loading && ((player.doublePress && !audio) || player.onInlinePress !== undefined),
    isLive,
    /** In shorter videos a step would lead nowhere. */
    isSeekEnabled: !isLive && !player.adShowing && duration > 2 * seekDistance,
    isShown: player.controlsVisible || loading,
    isSmallContainer: width < SMALL_CONTAINER_WIDTH,
    /** A phone on its side has no room beside the picture. */
    isWholeScreen: fullscreen && !isTablet(),
    seekDistance,
  }
}

export type ControlsFacts = ReturnType<typeof getControlsFacts>
