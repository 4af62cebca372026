/** What a new player can improve. `sort` is the matching order of the Claimix list. */
export const METRICS = [
  {
    drops: 'starterPtsDropPlayers',
    gain: 'deltaStarterPts',
    hasPoints: true,
    sort: 'starterPointsPercentChange',
    title: 'Starter Points',
    titleKey: 'velora.claimix.sortOptions.starterPoints.title',
  },
  {
    drops: 'benchPtsDropPlayers',
    gain: 'deltaBenchPts',
    hasPoints: true,
    sort: 'benchPointsPercentChange',
    title: 'Bench Points',
    titleKey: 'velora.claimix.sortOptions.benchPoints.title',
  },
  {
    drops: 'winsDropPlayers',
    gain: 'deltaWins',
    hasPoints: false,
    sort: 'teamWinsChange',
    title: 'Team Wins',
    titleKey: 'velora.claimix.sortOptions.teamWins.title',
  },
] as const

export type Metric = (typeof METRICS)[number]
