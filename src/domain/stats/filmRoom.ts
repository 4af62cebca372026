/*
 * Collects the videos in which a player appears and groups them by week, together with that week's
 * matchup. It walks through a fixed list of weeks from last to first, picks the player's videos by
 * person id, sorts them by date and drops weeks that have none left. The video type is generic, so
 * callers get back their own type with all its fields.
 */
import type { VuzazadPlayer } from '@/domain/player/types'
import type { Sent } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { range } from '@/util/values'
import { type GameLogRow, getMatchup } from './gameLogRow'

interface TaggedVideo {
  /** Ids of the persons in the video. */
  readonly personIds: readonly string[]
  readonly publishDate?: Sent<string>
}

interface FilmRoom<Video> {
  readonly player: VuzazadPlayer | null | undefined
  readonly playerVideosState: {
    /** Week → id → video. */
    readonly videos?: Readonly<Record<string, Readonly<Record<string, Video>>>> | undefined
  }
  readonly season: string
}

export interface FilmRoomWeek<Video> {
  readonly week: number
  readonly matchup: GameLogRow
  readonly list: readonly Video[]
}

const LATEST_WEEK_FIRST = range(1, 17).reverse()

/**
 * A missing or unreadable date counts as 0, the start of 1970, which puts the video after those
 * with newer dates.
 */
const publishedAt = ({ publishDate }: TaggedVideo) => parseDate(publishDate)?.getTime() ?? 0

/** The videos of a player's games by week, newest first. */
export const getFilmRoomVideos = <Video extends TaggedVideo>({
  player,
  playerVideosState,
  season,
}: FilmRoom<Video>): FilmRoomWeek<Video>[] => {
  if (!player) return []
  const personId = player.qorGlobalEntityId ?? ''
  return LATEST_WEEK_FIRST.flatMap((week) => {
    // `Object.values` and `filter` create new arrays, so sorting in place doesn't touch the state.
    const list = Object.values(playerVideosState.videos?.[week] ?? {})
      .filter(({ personIds }) => personIds.includes(personId))
      .sort((one, other) => publishedAt(other) - publishedAt(one))
    if (!list.length) return []
    const matchup = getMatchup({
      advancedWeeklyStats: player.advanced?.week?.[season],
      seasonGames: player.qorGames?.[season],
      week,
      weekStats: player.stats?.week?.[season]?.[week],
    })
    return [{ week, matchup, list }]
  })
}
