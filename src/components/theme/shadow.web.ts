/*
 * Builds a CSS `boxShadow` and a bottom margin from one radius: 4 gives the lengths "0px 4px 4px
 * 0px".
 */
import { rgba } from './rgba'
import type { ShadowOptions } from './shadow'

export const shadow = ({
  radius,
  color = '#000000',
  opacity = 0.24,
  shadowOnAllSides = false,
}: ShadowOptions) => {
  const sideways = shadowOnAllSides ? radius : 0
  const lengths = [sideways, radius, radius, sideways].map((length) => `${length}px`).join(' ')
  return { boxShadow: `${lengths} ${rgba(color, opacity)}`, marginBottom: radius }
}
