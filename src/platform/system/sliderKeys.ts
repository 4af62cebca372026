/** Not needed on Android, where screen readers move sliders by accessibility actions. */
export const sliderKeys = (_onMove: (steps: number) => void): object => ({})
