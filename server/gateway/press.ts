import { HOUR } from '@/util/durations'
import type { Game, Season } from '../season/types'
import { COLUMNS, type Column } from './columns'
import { reportTimeOf, writeReport } from './gameReports'

export const ARTICLES_PATH = '/_vuzazad-app/articles'

/** An article on the league's site. */
export interface Article
  extends Pick<Column, 'byline' | 'language' | 'paragraphs' | 'slug' | 'title'> {
  /** Path on this server. */
  readonly picture: string
  readonly publishedAt: number
  /** Id of the film in the article. */
  readonly playbackId?: string | undefined
}

/** All articles: the editors' columns, and a report of each finished game. */
export const createPress = (season: Season) => {
  const openedAt = season.now()
  const columns = COLUMNS.map(
    ({ age, mark: _, ...column }): Article => ({
      ...column,
      picture: `/pictures/illustrations/${column.slug}.png`,
      publishedAt: openedAt - age * HOUR,
    }),
  )
  const reports = new Map<Game, Article>()

  /** Newest first. */
  const articles = (): readonly Article[] => {
    const now = season.now()
    for (const game of season.games) {
      if (game.kickoff > now || reports.has(game)) continue
      const isOver = season.gameState(game).phase === 'FINAL'
      // The film of a late touchdown can be published after the game, so reports wait for it.
      if (isOver && reportTimeOf(season, game) <= now) reports.set(game, writeReport(season, game))
    }
    return [...columns, ...reports.values()].sort(
      (one, other) => other.publishedAt - one.publishedAt,
    )
  }
  return { articles, openedAt }
}

export type Press = ReturnType<typeof createPress>
