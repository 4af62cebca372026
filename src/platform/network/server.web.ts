/** In a browser, the app uses the server that it was loaded from. */
export const serverOrigin = (): string => window.location.origin

export const pageHost = (): string => window.location.hostname
