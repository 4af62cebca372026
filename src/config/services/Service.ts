import { deferred } from './deferred'

/** `ServiceManager` starts `shared` after the services in `dependencies`. */
export interface ServiceClass {
  readonly dependencies: readonly ServiceClass[]
  readonly shared: Service
}

/** A service with one instance, which loads data while the app starts. */
export class Service {
  static readonly dependencies: readonly ServiceClass[] = []

  private initialized = false
  private readonly started = deferred()

  /** Resolves when the service has started. */
  readonly ready = this.started.promise

  initialize(): Promise<void> {
    return Promise.resolve()
  }

  isInitialized(): boolean {
    return this.initialized
  }

  async start(): Promise<void> {
    await this.initialize()
    this.initialized = true
    this.started.resolve()
  }
}
