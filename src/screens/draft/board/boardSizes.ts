/** The space around each cell, and at both ends of a row. */
export const GAP = 2
export const CELL_WIDTH = 76
export const CELL_HEIGHT = 80
/** Also the width of a team's cell in the toolbar above the board. */
export const COLUMN_WIDTH = CELL_WIDTH + 2 * GAP
export const ROW_HEIGHT = CELL_HEIGHT + 2 * GAP
/** Letters of cells that aren't `compact`. The board's are. */
export const LARGE_TEXT = { fontSize: 12, lineHeight: 16 }
