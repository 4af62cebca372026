/**
 * Path between the base URL and the content endpoints’ own paths.
 */
export const API_PATH = 'content/v1'
