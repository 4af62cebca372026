/** The widest that content gets: in wide layouts, in narrow ones and in those that follow. */
export const DEFAULT_CONTAINER_MAX_WIDTH = 728
export const NARROW_CONTAINER_MAX_WIDTH = 440
export const RESPONSIVE_CONTAINER_MAX_WIDTH = 1400
