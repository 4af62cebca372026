import { isAppInFront } from '../system/appState'
import type { PictureInPicture } from './media'

/** In ms. Opening the small window or returning from it takes less time. */
const CHANGE = 1000

interface Listener {
  readonly onPictureInPicture: (window: PictureInPicture) => void
  /** The app is in the background without a small window. */
  readonly onHidden: () => void
}

/** Follows whether a video is visible, in the app or in a small window over other apps. */
export class Visibility {
  private window: 'none' | 'open' | 'closed' = 'none'
  /** When the video was hidden, in ms since 1970. */
  private hiddenSince: number | undefined

  constructor(private readonly listener: Listener) {}

  get isInWindow(): boolean {
    return this.window === 'open'
  }

  followApp(isInFront: boolean): void {
    this.hiddenSince = isInFront || this.isInWindow ? undefined : Date.now()
    if (isInFront && this.window === 'closed') this.tellClosed(true)
  }

  /**
   * The small window can close before the app is in front. Then `followApp` or `check` reports it,
   * once it is clear whether the user has returned.
   */
  followWindow(isOpen: boolean): void {
    this.window = isOpen ? 'open' : 'closed'
    this.hiddenSince = isOpen || isAppInFront() ? undefined : Date.now()
    if (isOpen) this.listener.onPictureInPicture({ isOn: true, isRestored: false })
    else if (isAppInFront()) this.tellClosed(true)
  }

  /** Must be called regularly, since the app's own timers stop in the background. */
  check(): void {
    if (this.hiddenSince === undefined || Date.now() - this.hiddenSince < CHANGE) return
    this.hiddenSince = undefined
    if (this.window === 'closed') this.tellClosed(false)
    this.listener.onHidden()
  }

  private tellClosed(isRestored: boolean): void {
    this.window = 'none'
    this.listener.onPictureInPicture({ isOn: false, isRestored })
  }
}
