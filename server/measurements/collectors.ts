/** One message from the app to a measuring service. */
export type Note = Readonly<Record<string, unknown>>

/** The services that measure the app and its videos, by their names in the app. */
const SERVICES = [
  'adBeacons',
  'adNonces',
  'analytics',
  'attribution',
  'comscore',
  'conviva',
  'crashes',
  'events',
  'media',
  'nielsen',
  'pages',
  'performance',
] as const

const MOST_KEPT = 1000

/** Keeps the latest messages to each service, newest last. */
export const createCollectors = () => {
  const nothing = () => new Map<string, readonly Note[]>(SERVICES.map((service) => [service, []]))
  let told = nothing()
  return {
    told: () => told,
    /** Returns false if there is no such service. */
    keep(service: string, notes: readonly Note[]): boolean {
      const kept = told.get(service)
      if (kept) told.set(service, [...kept, ...notes].slice(-MOST_KEPT))
      return kept !== undefined
    },
    clear() {
      told = nothing()
    },
  }
}

export type Collectors = ReturnType<typeof createCollectors>
