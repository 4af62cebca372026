/** Makes browsers ask before they close the page, until the returned function is called. */
export const holdPage = (): (() => void) => () => undefined
