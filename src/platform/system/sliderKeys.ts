/** Not needed on Android, where sliders are moved by accessibility actions. */
export const sliderKeys = (_onMove: (steps: number) => void): object => ({})
