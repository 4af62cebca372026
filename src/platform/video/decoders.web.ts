/** Browsers load several videos at the same time. */
export const loadsInTurn: boolean = false
