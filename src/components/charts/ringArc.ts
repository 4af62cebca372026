export const RING_SIZE = 60
export const RING_RADIUS = 25
const CENTRE = RING_SIZE / 2

/** The SVG path of a ring's filled part, clockwise from the top. */
export const ringArc = (percent: number) => {
  const angle = (percent / 100 - 0.25) * 2 * Math.PI
  const x = CENTRE + RING_RADIUS * Math.cos(angle)
  const y = CENTRE + RING_RADIUS * Math.sin(angle)
  const isLarge = percent > 50 ? 1 : 0
  return `M ${CENTRE} ${CENTRE - RING_RADIUS} A ${RING_RADIUS} ${RING_RADIUS} 0 ${isLarge} 1 ${x} ${y}`
}
