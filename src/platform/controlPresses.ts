/** On Android a touch belongs to the innermost control that takes it. */
export const controlPresses: object = {}
