import { onConnectionChange } from '@/platform/network/connectivity'
import type { EngineError } from '../engines/engine'
import { RELOAD_ERROR_BUTTON_TEXT, reloadErrorCodes } from '../errors'
import type { PlayerShell } from './PlayerShell'

export const mayReloadHelp = ({ buttonText, errorCode = '' }: EngineError = {}) =>
  buttonText === RELOAD_ERROR_BUTTON_TEXT || reloadErrorCodes.includes(errorCode)

/** Reloads a failed video when the user asks for it, and once a lost connection is back. */
export class FailureReloads {
  isConnected = true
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
  }

  followConnection(): () => void {
    return onConnectionChange(({ isConnected }) => {
      const isBack = isConnected && !this.isConnected
      const { errorMessage, isErrorState } = this.shell.state
      this.isConnected = isConnected
      if (isBack && isErrorState && mayReloadHelp(errorMessage)) this.shell.replay(true)
    })
  }
}
