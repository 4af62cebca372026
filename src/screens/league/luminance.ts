/** How bright a colour ("#00AACC") looks, from 0 for black to nearly 1 for white. */
export const getLuminance = (color: string) => {
  const [red, green, blue] = [1, 3, 5].map((start) =>
    Number.parseInt(color.slice(start, start + 2), 16),
  )
  return (0.299 * (red ?? 0) + 0.587 * (green ?? 0) + 0.114 * (blue ?? 0)) / 256
}
