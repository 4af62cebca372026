// Largest widths of content, in points.
export const DEFAULT_CONTAINER_MAX_WIDTH = 728
export const NARROW_CONTAINER_MAX_WIDTH = 440
export const RESPONSIVE_CONTAINER_MAX_WIDTH = 1400
