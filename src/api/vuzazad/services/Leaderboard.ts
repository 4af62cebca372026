import { endpoints } from './endpoint'

const { getOpen } = endpoints('v2')

export const Leaderboard = {
  leaderboard: getOpen<{ readonly count: number; readonly siteId: string }>('leaderboard'),
}
