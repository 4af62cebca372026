import { loadsInTurn } from '@/platform/video/decoders'
import type { LoadRequest } from '../engine'

interface ManagedEngine {
  readonly playerInstanceId: string
  load: (request: LoadRequest) => void
}

interface Registration {
  readonly engine: ManagedEngine
  readonly isWaiting: boolean
  readonly request: LoadRequest
}

/**
 * On phones, lets one engine load at a time. The others wait with their requests until it closes or
 * `forceLoadPlayer` is called.
 */
export class TheoVideoPlayerManager {
  static readonly shared = new TheoVideoPlayerManager()

  private readonly registrations = new Map<string, Registration>()

  constructor(private readonly isOneAtATime = loadsInTurn) {}

  /** Returns whether the engine may load now. */
  register(request: LoadRequest, engine: ManagedEngine): boolean {
    const id = engine.playerInstanceId
    const hasLoaded = this.registrations.get(id)?.isWaiting === false
    const isWaiting = this.isOneAtATime && !hasLoaded && this.isInUse()
    this.registrations.set(id, { engine, isWaiting, request })
    return !isWaiting
  }

  unregister(id: string): void {
    this.registrations.delete(id)
    const [next] = this.registrations.values()
    if (next && !this.isInUse()) next.engine.load(next.request)
  }

  /** Loads a waiting engine at once, because its video has to play now. */
  forceLoadPlayer(id: string): void {
    const registration = this.registrations.get(id)
    if (!registration) return
    this.registrations.set(id, { ...registration, isWaiting: false })
    registration.engine.load({ ...registration.request, forceLoad: true })
  }

  /** Whether any engine has loaded. */
  private isInUse(): boolean {
    return [...this.registrations.values()].some(({ isWaiting }) => !isWaiting)
  }
}
