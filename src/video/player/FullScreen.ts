import { closeOnBack } from '@/platform/system/browserHistory'
import { isTablet } from '@/platform/system/device'
import {
  type DeviceOrientation,
  deviceOrientation,
  isAutoRotateOn,
  onDeviceOrientationChange,
} from '@/platform/system/deviceOrientation'
import { lockOrientation } from '@/platform/system/orientation'
import { fullWindow, type Side } from '@/platform/views/fullWindow'
import { EVENTS } from '../framework/events'
import { heroes } from '../hero/heroes'
import type { PlayerShell } from './PlayerShell'

const { CLOSE, ENTER_FULLSCREEN, EXIT_FULLSCREEN } = EVENTS.CONTROLS

/** How the phone is held → how the video turns. Other positions change nothing. */
const WAYS: Readonly<Partial<Record<DeviceOrientation, Side | 'portrait'>>> = {
  'LANDSCAPE-LEFT': 'landscapeLeft',
  'LANDSCAPE-RIGHT': 'landscapeRight',
  PORTRAIT: 'portrait',
}

/** Switches a player to full screen and back, also when the user turns the phone. */
export class FullScreen {
  /** The video filled the screen until it failed, and will do so again after a reload. */
  isInterrupted = false
  private endings: readonly (() => void)[] = []
  private side: Side = 'landscape'

  constructor(private readonly shell: PlayerShell) {}

  /** Asks the player to enter or leave full screen. */
  ask(isFull: boolean): void {
    const { playback, props } = this.shell
    // A player that always fills the screen closes instead.
    const leave = props.lockedLandscape ? CLOSE : EXIT_FULLSCREEN
    playback?.eventEmitter.emit({ type: isFull ? ENTER_FULLSCREEN : leave })
  }

  followTurns(): () => void {
    const { enableFullscreenRotation = true, ...props } = this.shell.props
    const isFixed = props.hideFullScreenControl || props.isVertical || props.lockedLandscape
    if (isFixed || !enableFullscreenRotation || !this.isUpright) return () => undefined
    let hasEnded = false
    const follow = (orientation: DeviceOrientation) => {
      const way = WAYS[orientation]
      // Turning the phone has no effect on a docked player.
      if (!way || hasEnded || heroes.getSize() === 'docked') return
      this.side = way === 'portrait' ? 'landscape' : way
      const isFull = this.shell.playback?.state.fullscreen
      // The video already fills the screen, but could now be upside down.
      if (isFull && way !== 'portrait') lockOrientation(way)
      else this.ask(way !== 'portrait')
    }
    deviceOrientation().then(follow)
    const stop = onDeviceOrientationChange(async (orientation) => {
      if (await isAutoRotateOn()) follow(orientation)
    })
    return () => {
      hasEnded = true
      stop()
    }
  }

  set(isFull: boolean): void {
    for (const end of this.endings) end()
    this.endings = []
    if (isFull) {
      const leave = () => this.ask(false)
      fullWindow.enter(this.isUpright, this.side)
      this.endings = [closeOnBack(leave), heroes.addBackStep(leave), fullWindow.onLeft(leave)]
    } else fullWindow.leave(this.isUpright)
    const { playback, props } = this.shell
    props.nowPlayingStore.updateVideoState({ fullscreen: isFull })
    props.onFullscreenChanged?.(isFull)
    playback?.engine?.setFullscreen(isFull)
  }

  /** Called when the player closes or fails: the user couldn't leave full screen afterwards. */
  leave(): void {
    const { playback } = this.shell
    this.isInterrupted = playback?.state.fullscreen === true
    if (this.isInterrupted) playback?.applyFullscreen(false)
  }

  /** Whether the app is in portrait. On tablets it isn't, unless `isTabletIsPortrait` is set. */
  private get isUpright(): boolean {
    return !isTablet() || this.shell.props.isTabletIsPortrait === true
  }
}
