/*
 * Turns `to` into start and end points in fractions of the size: `right` ends at x 1, `bottom` at
 * y 1.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'

export interface GradientProps
  extends Pick<LinearGradientProps, 'colors' | 'pointerEvents' | 'style'> {
  readonly to: 'bottom' | 'right'
}

export const Gradient = ({ to, ...strip }: GradientProps) => (
  <LinearGradient
    {...strip}
    end={to === 'right' ? { x: 1, y: 0 } : { x: 0, y: 1 }}
    start={{ x: 0, y: 0 }}
  />
)
