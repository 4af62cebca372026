/** In browsers, that place belongs to the playlist. */
export const hasVideoSponsor = false
