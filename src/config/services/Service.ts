import { deferred } from './deferred'

/** A service's class: the manager starts its one instance once those of `dependencies` run. */
export interface ServiceClass {
  readonly dependencies: readonly ServiceClass[]
  readonly shared: Service
}

/** A process-wide service that has to load something before the app can decide what to show. */
export class Service {
  static readonly dependencies: readonly ServiceClass[] = []

  private initialized = false
  private readonly started = deferred()

  /** For code that needs the service: resolves once it has started. */
  readonly ready = this.started.promise

  initialize(): Promise<void> {
    return Promise.resolve()
  }

  isInitialized(): boolean {
    return this.initialized
  }

  /** Loads the service and tells whoever waits for it. */
  async start(): Promise<void> {
    await this.initialize()
    this.initialized = true
    this.started.resolve()
  }
}
