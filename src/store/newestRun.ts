import { perStore } from './perStore'

/** One run of an operation; its outcome is there as soon as it has begun. */
interface Run {
  outcome?: Promise<boolean>
}

/** By what they fill. */
const newestRunsOf = perStore<Run>()

/**
 * Enters a run for what it fills, where a newer one makes the older ones outdated. A list's next page
 * goes on with the run that has begun the list, and is outdated only with that one.
 */
export const enterRun = (getState: object, filled: string | undefined, isNextPage = false) => {
  const own: Run = {}
  if (!filled) return { own, newerOutcome: () => undefined }
  const newestRuns = newestRunsOf(getState)
  const begun = (isNextPage && newestRuns.get(filled)) || own
  newestRuns.set(filled, begun)
  return {
    own,
    /** How the run ends that has made this one outdated, if one has. */
    newerOutcome: () => {
      const newest = newestRuns.get(filled)
      return newest === begun ? undefined : newest?.outcome
    },
  }
}
