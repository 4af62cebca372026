export interface ShadowOptions {
  /** Of the blur. */
  readonly radius: number
  readonly color?: string | undefined
  readonly offset?: { readonly height: number; readonly width: number } | undefined
  readonly opacity?: number | undefined
  /** In a browser, where a shadow falls below its view unless told otherwise. */
  readonly shadowOnAllSides?: boolean | undefined
}

/** A drop shadow to spread into a view's style. */
export const shadow = ({ radius, color = '#000000', offset }: ShadowOptions) => ({
  elevation: radius + (offset?.height ?? 0),
  shadowColor: color,
})
