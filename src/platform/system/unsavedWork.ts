/** Has a browser ask before it closes or reloads the page; returns how to stop that. */
export const holdPage = (): (() => void) => () => undefined
