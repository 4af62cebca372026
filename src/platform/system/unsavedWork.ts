/** In browsers, the user has to confirm closing the page until the returned function is called. */
export const holdPage = (): (() => void) => () => undefined
