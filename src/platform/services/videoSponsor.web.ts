/** In browsers, the playlist follows the title directly. */
export const hasVideoSponsor = false
