export const LEADERBOARD_ROW_HEIGHT = 48

/** Layout of the cells in each column, for the header and the rows. */
export const LEADERBOARD_COLUMNS = {
  rank: { alignItems: 'flex-end', width: 48 },
  avatar: { width: 40 },
  team: { alignItems: 'flex-start', style: { flex: 1 } },
  record: { alignItems: 'flex-end', width: 72 },
  points: { alignItems: 'flex-start', width: 64 },
} as const
