import { DAY, HOUR } from '@/util/durations'
import { clubsIn } from '../season/games'
import { nameOf } from '../season/people'
import type { Game, Player, Season } from '../season/types'

/** The shows behind the stories, each with who presents it and which stars it follows. */
const SHOWS = [
  { title: 'Sideline Stories', slug: 'sideline-stories-vc', author: 'Maren Oduya', about: 'QB RB' },
  { title: 'Film Room', slug: 'film-room-vc', author: 'Theo Lindqvist', about: 'WR TE' },
] as const

interface Story {
  readonly show: (typeof SHOWS)[number]
  readonly game: Game
  readonly star: Player
  readonly publishedAt: number
}

/** What the editors tell of the stars of a game before it begins. */
const storiesOfGame = (season: Season, game: Game): Story[] =>
  season.players
    .filter(({ clubAbbreviation, depth }) => {
      const isPlaying = clubsIn(game).includes(clubAbbreviation)
      return isPlaying && depth === 1
    })
    .flatMap((star) => {
      const show = SHOWS.find(({ about }) => about.split(' ').includes(star.position))
      return show ? [{ show, game, star }] : []
    })
    .map((story, index) => ({ ...story, publishedAt: game.kickoff - 2 * DAY + index * 3 * HOUR }))

/** The stories of the games that are still to come this week, the newest first. */
export const storiesOf = (season: Season): Story[] =>
  season
    .gamesOfWeek(season.currentWeek())
    .filter(({ kickoff }) => kickoff > season.now())
    .flatMap((game) => storiesOfGame(season, game))
    .filter(({ publishedAt }) => publishedAt <= season.now())
    .toSorted((one, other) => other.publishedAt - one.publishedAt)

export const storyVideoItem = (origin: string, { game, publishedAt, show, star }: Story) => {
  const name = nameOf(star)
  return {
    id: `${game.qorGameId}-${star.id}`,
    type: 'video',
    title: `${name} before week ${game.week}`,
    description: `${show.title} visits ${name}.`,
    author: show.author,
    duration: 15,
    mcpPlaybackId: `story-${game.qorGameId}-${star.id}`,
    publishDate: new Date(publishedAt).toISOString(),
    seriesTitle: show.title,
    thumbnail: { thumbnailUrl: `${origin}/pictures/covers/${star.id}.png` },
    tags: [
      { slug: show.slug, title: show.title },
      { personId: star.qorGlobalEntityId, week: String(game.week) },
    ],
  }
}
