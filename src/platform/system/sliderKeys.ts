/** Android's screen reader moves a slider by actions of its own. */
export const sliderKeys = (_onMove: (steps: number) => void): object => ({})
