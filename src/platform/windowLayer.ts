/** On Android what is pressed in a layer over the window never leaves it. */
export const windowLayer: object = {}

/** Keys belong to a browser's keyboard. */
export const useWindowKeys = (_onKey: (key: string) => boolean): void => undefined
