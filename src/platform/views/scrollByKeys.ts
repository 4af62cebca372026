/** The `ref` of a scrolling area. Android needs no help to scroll it by keys. */
export const scrollByKeys = (_area: object | null): void => undefined
