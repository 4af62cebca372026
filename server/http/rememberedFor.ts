/** The header that tells apps for how many seconds the league remembers a change. */
export const MEMORY_HEADER = 'Remembers-Changes'

/** In seconds. */
export const REMEMBERED_FOR = 600
