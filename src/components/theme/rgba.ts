/** A colour such as "#00AACC" or "00AACC" with an opacity from 0 to 1. */
export const rgba = (hex: string, alpha?: number) => {
  const digits = hex.replace('#', '')
  const channels = [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16))
  return alpha === undefined
    ? `rgb(${channels.join(', ')})`
    : `rgba(${[...channels, alpha].join(', ')})`
}
