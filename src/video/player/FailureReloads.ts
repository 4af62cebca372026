import { onConnectionChange } from '@/platform/network/connectivity'
import { isAppInFront, onForegroundChange } from '@/platform/system/appState'
import { MEDIA_ERRORS } from '@/platform/video/media'
import type { EngineError } from '../engines/engine'
import { RELOAD_ERROR_BUTTON_TEXT, reloadErrorCodes } from '../errors'
import type { PlayerShell } from './PlayerShell'

export const mayReloadHelp = ({ buttonText, errorCode = '' }: EngineError = {}) =>
  buttonText === RELOAD_ERROR_BUTTON_TEXT || reloadErrorCodes.includes(errorCode)

/** In ms. Pauses between two checks of whether a failed video can be reached again. */
const PAUSE = { first: 3000, longest: 60_000 }

/** Reloads a failed video when the user asks for it, and once it can be reached again. */
export class FailureReloads {
  isConnected = true
  /** The user had paused the video before it failed, so it doesn't start by itself. */
  wasPaused = false
  private check: ReturnType<typeof setTimeout> | undefined
  private pause = PAUSE.first
  /** The user has reloaded the video after an error, and it hasn't played since. */
  private hasRetried = false

  constructor(private readonly shell: PlayerShell) {}

  /** Whether to offer a reload: it may help, and the user hasn't tried it yet. */
  get canReload(): boolean {
    return mayReloadHelp(this.shell.state.errorMessage) && !this.hasRetried
  }

  reload(): void {
    // Without a connection a reload can't help, so it doesn't count.
    this.hasRetried = this.isConnected
    this.shell.replay(true)
  }

  /** Called when the video plays. */
  forget(): void {
    this.hasRetried = false
    this.pause = PAUSE.first
  }

  followConnection(): () => void {
    this.wait()
    const endings = [
      onConnectionChange(({ isConnected }) => {
        const isBack = isConnected && !this.isConnected
        this.isConnected = isConnected
        if (isBack && this.isWaiting) this.shell.replay(true)
      }),
      onForegroundChange(() => {
        this.pause = PAUSE.first
        this.wait()
      }),
      this.shell.subscribe(() => this.wait()),
      () => this.endWait(),
    ]
    return () => {
      for (const end of endings) end()
    }
  }

  private get isWaiting(): boolean {
    const { props, state } = this.shell
    // In the background, only audio would play after a reload.
    const canPlay = !this.wasPaused && (props.audio || isAppInFront())
    const isMissing = state.errorMessage?.errorCode === MEDIA_ERRORS.missing
    return canPlay && state.isErrorState && (isMissing || mayReloadHelp(state.errorMessage))
  }

  private wait(): void {
    this.endWait()
    if (!this.isWaiting) return
    const check = setTimeout(async () => {
      const isBack = this.isConnected && (await this.shell.loader.isReachable())
      if (check !== this.check) return
      if (isBack) this.shell.replay(true)
      else this.wait()
    }, this.pause)
    this.check = check
    this.pause = Math.min(this.pause * 2, PAUSE.longest)
  }

  private endWait(): void {
    clearTimeout(this.check)
    this.check = undefined
  }
}
