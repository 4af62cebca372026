import { useContext } from 'react'
import { LayoutContext } from '../layout/LayoutProvider'

export const LEADERBOARD_ROW_HEIGHT = 48

const USUAL = {
  rank: { alignItems: 'flex-end', width: 48 },
  avatar: { width: 40 },
  team: { alignItems: 'flex-start', style: { flex: 1 } },
  record: { alignItems: 'flex-end', width: 72 },
  points: { alignItems: 'flex-start', width: 64 },
} as const

/** Leaves more room for the names. */
const NARROW = {
  ...USUAL,
  rank: { ...USUAL.rank, width: 36 },
  record: { ...USUAL.record, width: 56 },
  points: { ...USUAL.points, width: 48 },
} as const

/** Layout of the cells in each column, for the header and the rows. */
export const useLeaderboardColumns = () =>
  useContext(LayoutContext).formFactor.narrowWidth ? NARROW : USUAL
