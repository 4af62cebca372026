/*
 * Derives stories about players from the season's schedule and shapes them as video items.
 * `storiesOf` takes this week's games that haven't begun, lets `storiesOfGame` build one story for
 * each mix of show, positions and club, and keeps those whose time has come. `storyVideoItem` then
 * turns one story into an item. Nothing is stored: the season's clock decides at each call which
 * stories are out.
 */
import { DAY, HOUR } from '@/util/durations'
import { clubsIn } from '../season/games'
import { nameOf } from '../season/people'
import type { Game, Player, Season } from '../season/types'

/** Shows with stories about players. `about` has the positions of the stars in each story. */
const SHOWS = [
  {
    title: 'Sideline Stories',
    slug: 'sideline-stories-vc',
    author: 'Maren Oduya',
    about: ['QB', 'RB', 'WR', 'QB RB WR'],
  },
  {
    title: 'Film Room',
    slug: 'film-room-vc',
    author: 'Theo Lindqvist',
    about: ['WR', 'TE', 'QB WR'],
  },
] as const

interface Story {
  readonly show: (typeof SHOWS)[number]
  readonly game: Game
  readonly stars: readonly Player[]
  readonly publishedAt: number
}

/** Stories about the stars of a game, published before it begins. */
const storiesOfGame = (season: Season, game: Game): Story[] => {
  // Undefined if the club has no first-choice player there; the story then goes on without that
  // star.
  const starOf = (club: string, position: string) =>
    season.players.find(
      (player) =>
        player.clubAbbreviation === club && player.position === position && player.depth === 1,
    )
  // The index runs through all shows of one game, so its stories come out three hours apart. With
  // two clubs there are 14, from 48 to 9 hours before kickoff. A 17th would come out only at
  // kickoff.
  return SHOWS.flatMap((show) =>
    show.about.flatMap((positions) =>
      clubsIn(game).map((club) => ({
        show,
        game,
        stars: positions.split(' ').flatMap((position) => starOf(club, position) ?? []),
      })),
    ),
  ).map((story, index) => ({ ...story, publishedAt: game.kickoff - 2 * DAY + index * 3 * HOUR }))
}

/** Stories about this week's upcoming games, newest first. */
export const storiesOf = (season: Season): Story[] =>
  season
    .gamesOfWeek(season.currentWeek())
    .filter(({ kickoff }) => kickoff > season.now())
    .flatMap((game) => storiesOfGame(season, game))
    .filter(({ publishedAt }) => publishedAt <= season.now())
    .toSorted((one, other) => other.publishedAt - one.publishedAt)

export const storyVideoItem = (origin: string, { game, publishedAt, show, stars }: Story) => {
  const names = new Intl.ListFormat('en').format(stars.map(nameOf))
  // Made of the game and its stars in the order of their positions, so the same story keeps its id
  // from call to call.
  const id = [game.qorGameId, ...stars.map((star) => star.id)].join('-')
  return {
    id,
    type: 'video',
    title: `${names} before week ${game.week}`,
    description: `${show.title} visits ${names}.`,
    author: show.author,
    duration: 15,
    mcpPlaybackId: `story-${id}`,
    publishDate: new Date(publishedAt).toISOString(),
    seriesTitle: show.title,
    thumbnail: { thumbnailUrl: `${origin}/pictures/covers/${stars[0]?.id}.png` },
    tags: [
      { slug: show.slug, title: show.title },
      ...stars.map((star) => ({
        personId: star.qorGlobalEntityId,
        week: String(game.week),
      })),
    ],
  }
}
