/** How the loads of a list stand that grows page by page. */
export interface Paging {
  readonly loading: 'first' | 'next' | null
  readonly failed: 'first' | 'next' | null
}

export const NOTHING_LOADS: Paging = { loading: null, failed: null }

/** Loads a page and says whether it came. */
type Load = () => Promise<boolean>

/**
 * Loads a list's pages: a first page whenever it is asked for, of which the newest counts, and a
 * next one only when nothing else loads. `tell` hears how things stand.
 */
export const createPaging = (tell: (paging: Paging) => void) => {
  let paging = NOTHING_LOADS
  let latest = 0

  const change = (now: Paging) => {
    paging = now
    tell(now)
  }

  const load = async (page: 'first' | 'next', run: Load) => {
    const own = ++latest
    change({ loading: page, failed: null })
    const hasCome = await run()
    if (own === latest) change({ loading: null, failed: hasCome ? null : page })
    return hasCome
  }

  return {
    loadFirst: (run: Load) => load('first', run),
    // What follows a first page that never came, nobody can tell.
    loadNext: async (run: Load) => {
      if (!paging.loading && paging.failed !== 'first') await load('next', run)
    },
  }
}
