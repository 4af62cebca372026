/** Whether a sponsor can have a place below the title of a video. */
export const hasVideoSponsor = true
