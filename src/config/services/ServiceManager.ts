/*
 * Collects service classes, sorts them by their dependencies and starts their shared instances in
 * that order.
 */
import { deferred } from './deferred'
import type { ServiceClass } from './Service'

/** Starts services one at a time, each after its dependencies. */
export class ServiceManager {
  static readonly shared = new ServiceManager()

  readonly services: ServiceClass[] = []

  private readonly started = deferred()
  readonly ready = this.started.promise

  /**
   * If top needs left and right, and both need base, the result is base, left, right, top.
   * Dependencies are included even if they weren't added themselves.
   */
  static topSort(services: readonly ServiceClass[]): ServiceClass[] {
    const placed: ServiceClass[] = []
    for (const service of services) ServiceManager.topSortUtil(service, [], placed)
    return placed
  }

  /** Places a service after its dependencies. `chain` holds the services that depend on it. */
  private static topSortUtil(
    service: ServiceClass,
    chain: readonly ServiceClass[],
    placed: ServiceClass[],
  ): void {
    // Without this check, a cycle would recurse without end.
    if (chain.includes(service)) throw new Error('Cycle detected while topo sorting')
    if (placed.includes(service)) return
    for (const dependency of service.dependencies) {
      // Each branch gets its own copy of the chain, so a dependency shared by two services isn't
      // mistaken for a cycle.
      ServiceManager.topSortUtil(dependency, [...chain, service], placed)
    }
    placed.push(service)
  }

  add(service: ServiceClass): this {
    if (!this.services.includes(service)) this.services.push(service)
    return this
  }

  async start(): Promise<void> {
    // If a service fails, the loop ends, `start` rejects and `ready` stays pending.
    for (const { shared } of ServiceManager.topSort(this.services)) await shared.start()
    this.started.resolve()
  }
}
