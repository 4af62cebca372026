import { MINUTE } from '@/util/durations'
import { clubsIn } from '../season/games'
import type { Game, Player, Season } from '../season/types'
import { isTouchdown, type ToldPlay, tellPlays } from './football/plays'

/** Film of a single play. */
export interface Film {
  readonly game: Game
  readonly play: ToldPlay
  readonly players: readonly Player[]
  readonly publishedAt: number
}

/**
 * Films of touchdowns, in the order of the plays. Each is published five minutes after its play.
 */
export const filmsOf = (season: Season, games: readonly Game[]): Film[] =>
  games.flatMap((game) =>
    tellPlays(season, game, isTouchdown)
      .map((play) => ({
        game,
        play,
        players: play.credits
          .flatMap(({ playerId }) => season.player(playerId) ?? [])
          .filter(({ position }) => position !== 'DEF'),
        publishedAt: season.momentOf(game, play.endsAt) + 5 * MINUTE,
      }))
      .filter(({ publishedAt }) => publishedAt <= season.now()),
  )

export const longestFilm = (season: Season, game: Game): Film | undefined =>
  filmsOf(season, [game]).toSorted((one, other) => other.play.yards - one.play.yards)[0]

const PLAY_SECONDS = 24

/** Id by which the play service finds the film. */
export const playbackIdOf = ({ game, play }: Film) => `${game.qorGameId}-${play.id}`

/** The film as an item of the gateway's lists. Its category is the tag whose slug ends in "-vc". */
export const filmItem = (
  season: Season,
  origin: string,
  film: Film,
  category: { readonly slug: string; readonly title: string },
) => {
  const { game, play, players, publishedAt } = film
  const [star] = players
  const clubs = clubsIn(game).map(season.club)
  return {
    id: `${category.slug}-${playbackIdOf(film)}`,
    type: 'video',
    title: play.description,
    description: `${clubs.map(({ nickName }) => nickName).join(' against ')}, ${play.quarter} ${play.clockTime}`,
    author: game.network,
    duration: PLAY_SECONDS,
    mcpPlaybackId: playbackIdOf(film),
    playIds: [String(play.id)],
    publishDate: new Date(publishedAt).toISOString(),
    seriesTitle: category.title,
    thumbnail: star ? { thumbnailUrl: `${origin}/pictures/films/${star.id}.png` } : undefined,
    tags: [
      category,
      ...players.map((player) => ({ personId: player.qorGlobalEntityId, week: game.week })),
      ...clubs.map(({ id: teamId }) => ({ teamId })),
    ],
  }
}
