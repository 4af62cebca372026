/** Android hands the finger to the list by itself. */
export const dragHandleStyle: object = {}

/** On Android the screen reader moves a row, by actions of its own. */
export const arrowPresses = (_onMove: (step: -1 | 1) => void): object => ({})
