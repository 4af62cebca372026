/**
 * Holds the path that the football API classes pass to `defineApi`.
 */
export const API_PATH = 'football/v2'
