/** What the app has told a service: texts, also in groups. */
export type Note = Readonly<Record<string, unknown>>

/** The services that measure the app and what it plays, by the names that the app has for them. */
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
] as const

const MOST_KEPT = 1000

/** Keeps what each service has been told, the latest last. */
export const createCollectors = () => {
  const nothing = () => new Map<string, readonly Note[]>(SERVICES.map((service) => [service, []]))
  let told = nothing()
  return {
    told: () => told,
    /** Says whether there is such a service. */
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
