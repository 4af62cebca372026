import { closeOnBack } from '@/platform/system/browserHistory'
import { isTablet } from '@/platform/system/device'
import {
  type DeviceOrientation,
  deviceOrientation,
  isAutoRotateOn,
  onDeviceOrientationChange,
} from '@/platform/system/deviceOrientation'
import { fullWindow, type Side } from '@/platform/views/fullWindow'
import { heroes } from '../hero/heroes'

/** How a phone shows a video that is held so; the other ways to hold it change nothing. */
const WAYS: Readonly<Partial<Record<DeviceOrientation, Side | 'portrait'>>> = {
  'LANDSCAPE-LEFT': 'landscapeLeft',
  'LANDSCAPE-RIGHT': 'landscapeRight',
  PORTRAIT: 'portrait',
}

/** Gives a player the whole screen, and asks for it when the viewer turns his phone. */
export class FullScreen {
  private endings: readonly (() => void)[] = []
  private side: Side = 'landscape'

  constructor(private readonly ask: (isFull: boolean) => void) {}

  /** A tablet shows its videos in landscape as it is. */
  followTurns(): () => void {
    if (isTablet()) return () => undefined
    let hasEnded = false
    const follow = (orientation: DeviceOrientation) => {
      const way = WAYS[orientation]
      // A small picture in the corner leaves the turned app alone.
      if (!way || hasEnded || heroes.getSize() === 'docked') return
      this.side = way === 'portrait' ? 'landscape' : way
      this.ask(way !== 'portrait')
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

  set(isFull: boolean) {
    for (const end of this.endings) end()
    this.endings = []
    if (!isFull) return fullWindow.leave()
    const leave = () => this.ask(false)
    fullWindow.enter(this.side)
    this.endings = [closeOnBack(leave), heroes.addBackStep(leave), fullWindow.onLeft(leave)]
  }
}
