/** Around each cell, and at both ends of a row. */
export const GAP = 2
export const CELL_WIDTH = 76
export const CELL_HEIGHT = 80
/** Also that of a team in the toolbar, which heads its column. */
export const COLUMN_WIDTH = CELL_WIDTH + 2 * GAP
export const ROW_HEIGHT = CELL_HEIGHT + 2 * GAP
