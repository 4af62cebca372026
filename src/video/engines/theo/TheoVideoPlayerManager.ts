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

/** Lets only one engine load. The others wait with their requests until it closes. */
export class TheoVideoPlayerManager {
  static readonly shared = new TheoVideoPlayerManager()

  private readonly registrations = new Map<string, Registration>()
  private activeInstanceId: string | undefined

  /** Returns whether the engine may load now. */
  register(request: LoadRequest, engine: ManagedEngine): boolean {
    const id = engine.playerInstanceId
    const isAlone = [...this.registrations.keys()].every((other) => other === id)
    const isActive = id === this.activeInstanceId || isAlone
    if (isActive) this.activeInstanceId = id
    this.registrations.set(id, { engine, isWaiting: !isActive, request })
    return isActive
  }

  unregister(id: string): void {
    this.registrations.delete(id)
    const others = [...this.registrations.values()]
    const [next] = others
    if (!next || others.some(({ isWaiting }) => !isWaiting)) return
    this.activeInstanceId = next.engine.playerInstanceId
    next.engine.load(next.request)
  }

  /** Loads a waiting engine at once, because its video has to play now. */
  forceLoadPlayer(id: string): void {
    const registration = this.registrations.get(id)
    if (!registration) return
    this.registrations.set(id, { ...registration, isWaiting: false })
    registration.engine.load({ ...registration.request, forceLoad: true })
  }
}
