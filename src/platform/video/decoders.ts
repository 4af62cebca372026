/** Phones can decode only a few videos at the same time, so players load one after the other. */
export const loadsInTurn: boolean = true
