export interface ShadowOptions {
  /** Radius of the blur. */
  readonly radius: number
  readonly color?: string | undefined
  readonly offset?: { readonly height: number; readonly width: number } | undefined
  readonly opacity?: number | undefined
  /** For browsers. Default: the shadow falls below its view. */
  readonly shadowOnAllSides?: boolean | undefined
}

/** The styles for a drop shadow. */
export const shadow = ({ radius, color = '#000000', offset }: ShadowOptions) => ({
  elevation: radius + (offset?.height ?? 0),
  shadowColor: color,
})
