/*
 * Picks the request for the chosen period, the almanac or one season's standings, and hands it to
 * `sectionLoad`.
 */
import { getLeagueAlmanac, getLeagueStandings } from '@/api/vuzazad/actions/league'
import { sectionLoad } from '@/store/sectionLoad'

/**
 * Stands in the same field as the ids of games, so it must differ from all of them.
 */
export const ALL_TIME = 'All-Time'

interface Chosen {
  /** The id of a past season, or `ALL_TIME`. */
  readonly gameId: string
  readonly leagueId: string
}

export const loadHistory = ({ gameId, leagueId }: Chosen) =>
  sectionLoad(
    gameId === ALL_TIME
      ? getLeagueAlmanac({ leagueId })
      : getLeagueStandings({ gameId, leagueId, shouldFetchSettings: false }, { quietly: true }),
  )
