/** The app talks to the server that it came from. */
export const serverOrigin = (): string => window.location.origin

export const pageHost = (): string => window.location.hostname
