/** Capitals and extra spaces don't matter in a player's name. */
export const plainName = (name: string) => name.trim().replace(/\s+/g, ' ').toLowerCase()
