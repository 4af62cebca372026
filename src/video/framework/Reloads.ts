import type { ErrorReport } from '../engines/engine'
import { MAX_ERROR_RETRIES } from './events'
import type { Playback } from './Playback'

/** Reloads a video after an error that may be temporary, with growing pauses. */
export class Reloads {
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly playback: Playback) {}

  follow({ errorMessage, toRetry }: ErrorReport): void {
    const { host, state } = this.playback
    const key = errorMessage?.message ?? ''
    const retries = state.errorRetries[key] ?? 0
    if (!toRetry || retries >= MAX_ERROR_RETRIES) {
      host.onError({ errorMessage })
      return
    }
    this.playback.change(({ errorRetries }) => ({
      errorRetries: { ...errorRetries, [key]: retries + 1 },
    }))
    clearTimeout(this.timer)
    const wait = retries * 1000 + Math.round(Math.random() * 1000)
    this.timer = setTimeout(() => this.reload(), wait)
  }

  /** Delays a pending reload until the screen is visible again. Then `takeUp` reloads at once. */
  hold(): void {
    clearTimeout(this.timer)
  }

  takeUp(): void {
    if (this.timer !== undefined) this.reload()
  }

  drop(): void {
    clearTimeout(this.timer)
    this.timer = undefined
  }

  private reload(): void {
    this.drop()
    this.playback.host.replay(true, true)
  }
}
