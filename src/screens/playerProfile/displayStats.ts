/*
 * Chooses the figures for a profile's header and turns them into text. `figuresOf` picks one of
 * two lists, depending on whether the season has started, and `getDisplayStats` formats the
 * result. A value that is missing, zero or not a number becomes a dash; others keep their form, so
 * '98.0' doesn't shrink to 98.
 */
import {
  getAverageDraftPosition,
  getOwnPercentage,
  getProjectedRank,
  getSeasonAveragePoints,
  getSeasonPoints,
  getSeasonRank,
  getStartPercentage,
} from '@/domain/player/figures'
import { getByeWeek } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'

interface ProfiledSeason {
  readonly currentSeason: string
  readonly currentWeek: number
  readonly player: VuzazadPlayer | undefined
  readonly previousSeason: string | null | undefined
  readonly seasonStarted: boolean
}

const figuresOf = ({
  currentSeason: season,
  currentWeek: week,
  player,
  previousSeason,
  seasonStarted,
}: ProfiledSeason) => {
  // Without a player the list is empty, not a row of dashes.
  if (!player) return []
  const bye = { title: 'BYE WK', stat: getByeWeek(player) }
  // In both lists the rank has to stay third, because `RANK_INDEX` points there. The position goes
  // into its title, so 'rb' gives 'RB RNK'.
  if (seasonStarted) {
    return [
      bye,
      { title: 'AVG PTS', stat: getSeasonAveragePoints({ player, season }) },
      {
        title: `${player.position?.toUpperCase() || 'POS'} RNK`,
        stat: getSeasonRank({ player, season }),
      },
      { title: 'ROST %', stat: getOwnPercentage({ player, season, week }) },
      { title: 'START %', stat: getStartPercentage({ player, season, week }) },
    ]
  }
  // With '2024' the titles are '2024 RNK' and '2024 PTS'. Without a previous season they read
  // 'SEASON RNK' and 'SEASON PTS'.
  const before = previousSeason || 'SEASON'
  return [
    bye,
    { title: 'ADP', stat: getAverageDraftPosition({ player, season }) },
    { title: 'PROJ RNK', stat: getProjectedRank({ player, season }) },
    { title: `${before} RNK`, stat: getSeasonRank({ player, season: previousSeason }) },
    { title: `${before} PTS`, stat: getSeasonPoints({ player, season: previousSeason }) },
  ]
}

/** Index of the figure that is the player's rank. */
export const RANK_INDEX = 2

/** The five figures under a player's name. */
export const getDisplayStats = (season: ProfiledSeason) =>
  figuresOf(season).map(({ stat, title }) => ({ stat: Number(stat) ? String(stat) : '-', title }))

export type DisplayStat = ReturnType<typeof getDisplayStats>[number]
