/*
 * Passes the properties of a drawing on to the browser's own `svg` and `path` elements. Screen
 * readers skip the drawing, so a label has to come from the elements around it.
 */
import type { PropsWithChildren } from 'react'

interface SvgProps {
  readonly height: number
  readonly viewBox: string
  readonly width: number
  readonly testID?: string | undefined
}

interface PathProps {
  readonly d: string
  readonly fill: string
  readonly fillRule?: 'evenodd' | 'nonzero'
  readonly transform?: string
}

// Browsers draw SVG by themselves. `react-native-svg` would delay the first view.

export const Svg = ({ testID, ...props }: PropsWithChildren<SvgProps>) => (
  <svg aria-hidden="true" data-testid={testID} {...props} />
)

export const Path = (props: PathProps) => <path {...props} />
