/*
 * Makes social-network posts about a player's recent games, and the page that shows a single post.
 * Both work from the season's data without storing anything, so a post's id has to carry all that
 * is needed to rebuild it: the game and the player. The list follows the requested language, while
 * the page is in English. Both look for the same film, so a post and its page agree on the video.
 */
import { MINUTE } from '@/util/durations'
import { filmsOf, playbackIdOf } from '../gateway/videos'
import { nameOf } from '../season/people'
import type { Game, Player, Season } from '../season/types'
import type { SitePage } from '../site/sitePages'
import type { GameCall } from './call'
import { resource } from './documents'
import { endOf, gamesPlayed, opponentIn, statsInWords } from './playedGames'

const GAMES = 2
const WRITING_TIME = 10 * MINUTE
/** Start of the link at the end of each post. */
const SHORT_LINKS = 'https://short.league.test'
const FILM = { w: 960, h: 540 }

/** The social network's date format, such as "Wed Oct 10 20:19:24 +0000 2018". */
const networkDate = (moment: number) => {
  // `toUTCString` gives "Wed, 10 Oct 2018 20:19:24 GMT", which splits at the spaces. Cutting the
  // weekday to three letters removes its comma, and the parts are then put together as "Wed Oct 10
  // 20:19:24 +0000 2018".
  const [weekday = '', day, month, year, time] = new Date(moment).toUTCString().split(' ')
  return `${weekday.slice(0, 3)} ${month} ${day} ${time} +0000 ${year}`
}

interface GameResult {
  readonly stats: string
  readonly name: string
  readonly opponent: string
  readonly score: string
}

const TEXTS: Readonly<Record<'en' | 'es', (result: GameResult) => string>> = {
  en: ({ name, opponent, score, stats }) =>
    `Final: ${score} against the ${opponent}. ${name}: ${stats}.`,
  es: ({ name, opponent, score }) => `Final: ${score} contra los ${opponent}. Así jugó ${name}.`,
}

const describeGame = (season: Season, player: Player, game: Game, language: keyof typeof TEXTS) => {
  // The score is told from the side of the player's club: a home team's 20 to 17 win reads "20-17"
  // for its own player and "17-20" for a visitor.
  const { isHome, opponent } = opponentIn(season, player, game)
  const { awayScore, homeScore } = season.gameState(game)
  return TEXTS[language]({
    stats: statsInWords(player, season.stats(player.id, game.week)),
    name: nameOf(player),
    opponent: opponent.nickName,
    score: isHome ? `${homeScore}-${awayScore}` : `${awayScore}-${homeScore}`,
  })
}

/** Film of a touchdown in which the player took part. */
const filmWith = (season: Season, game: Game, player: Player) =>
  filmsOf(season, [game]).find(({ players }) => players.includes(player))

const postIdOf = (game: Game, player: Player) => `${game.qorGameId}${player.id}`

/** Page of a single post, on the social network. */
export const postPage = (season: Season, postId: string): SitePage | undefined => {
  // The id has no separator, so the game is found as a prefix and the rest is taken as the
  // player's id. This needs game ids of which none is the start of another. An unknown game or
  // player gives undefined.
  const game = season.games.find(({ qorGameId }) => postId.startsWith(qorGameId))
  const player = game && season.player(postId.slice(game.qorGameId.length))
  if (!player) return undefined
  const { location, nickName } = season.club(player.clubAbbreviation)
  const film = filmWith(season, game, player)
  return {
    title: `${location} ${nickName}`,
    paragraphs: [describeGame(season, player, game, 'en')],
    playbackId: film && playbackIdOf(film),
  }
}

/** Posts by the player's club about the last games, some with the film of a touchdown. */
export const postsOf = ({ fields, origin, season }: GameCall, player: Player) => {
  const language = fields.maybe('lang') === 'es' ? 'es' : 'en'
  const { abbreviation, location, nickName } = season.club(player.clubAbbreviation)

  const postOf = (game: Game) => {
    const film = filmWith(season, game, player)
    const link = `${SHORT_LINKS}/${abbreviation}${game.qorGameId}`
    return {
      id_str: postIdOf(game, player),
      created_at: networkDate(endOf(season, game) + WRITING_TIME),
      full_text: `${describeGame(season, player, game, language)}\n${link}`,
      user: {
        name: `${location} ${nickName}`,
        screen_name: nickName.replace(/\W/g, ''),
        profile_image_url_https: `${origin}/pictures/logos/${abbreviation}.png`,
      },
      entities: { urls: film ? [{ display_url: `league.test/films/${playbackIdOf(film)}` }] : [] },
      ...(film && {
        extended_entities: {
          media: [
            {
              type: 'video',
              media_url_https: `${origin}/pictures/films/${player.id}.png`,
              sizes: { large: FILM },
            },
          ],
        },
      }),
    }
  }

  // Both filters come before the slice, so a game that is too recent or has no statistics to tell
  // doesn't use up one of the two places.
  return gamesPlayed(season, player)
    .filter((game) => endOf(season, game) + WRITING_TIME <= season.now())
    .filter(({ week }) => statsInWords(player, season.stats(player.id, week)))
    .slice(0, GAMES)
    .map(postOf)
    .map((tweetObject) => resource('player-posts', tweetObject.id_str, { tweetObject }))
}
