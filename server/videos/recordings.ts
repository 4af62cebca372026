import { GUIDE_FILMS } from '../gateway/guideFilms'
import { PRODUCTIONS } from '../gateway/productions'
import { filmsOf, playbackIdOf } from '../gateway/videos'
import type { Season } from '../season/types'

/** A video that isn't live. */
export interface Recording {
  readonly id: string
  readonly title: string
  readonly seconds: number
  /** Streams have captions and several qualities; other recordings are single files. */
  readonly isStream: boolean
  readonly fault?: (typeof PRODUCTIONS)[number]['fault'] | undefined
  readonly gameId?: string
  readonly network?: string
}

const STORY_SECONDS = 15
const FILM_SECONDS = 24

/** Videos of touchdowns over at least this many yards are streams. */
const LONG_WAY = 50

const findProduction = (id: string): Recording | undefined => {
  const production = PRODUCTIONS.find(({ slug }) => slug === id)
  if (!production?.seconds) return undefined
  const { fault, seconds, title } = production
  return { fault, id, isStream: true, seconds, title }
}

const findGuide = (id: string): Recording | undefined => {
  const guide = GUIDE_FILMS.find(({ slug }) => slug === id)
  return guide && { id, isStream: false, seconds: STORY_SECONDS, title: guide.title }
}

/** Ids of touchdowns and stories; the first number is the game's `qorGameId`. */
const IDS = /^(story-)?(\d+)(?:-\d+)+$/

const findFilm = (season: Season, id: string): Recording | undefined => {
  const [, isStory, gameNumber] = IDS.exec(id) ?? []
  const game = season.games.find(({ qorGameId }) => qorGameId === gameNumber)
  if (!game) return undefined
  const shared = { gameId: game.id, id, network: game.network }
  if (isStory) {
    return { ...shared, isStream: false, seconds: STORY_SECONDS, title: `Before week ${game.week}` }
  }
  const play = filmsOf(season, [game]).find((film) => playbackIdOf(film) === id)?.play
  return (
    play && {
      ...shared,
      isStream: play.yards >= LONG_WAY,
      seconds: FILM_SECONDS,
      title: play.description,
    }
  )
}

export const findRecording = (season: Season, id: string): Recording | undefined =>
  findProduction(id) ?? findGuide(id) ?? findFilm(season, id)
