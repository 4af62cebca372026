/**
 * Joined before row paths, which bring the slash: `live/v1/livestreams`.
 */
export const API_PATH = 'live/v1'
