import { readFileSync } from 'node:fs'
import { projectFile } from '../projectFile'
import { remember } from '../season/collections'

/** Films that `scripts/videos` makes. Stories use the tall ones, for phones held upright. */
const WIDE = ['wide-1', 'wide-2'] as const
const TALL = ['tall-1', 'tall-2'] as const

/** The ad that plays before videos and in the ad breaks of streams. */
export const AD_FILM = 'ad-1'

/** Films for streams, each with a smaller copy. */
export const STREAMED_FILMS = [...WIDE, AD_FILM].flatMap((film) => [film, `${film}-small`])

/** Size of each preview picture, in pixels. */
export const PREVIEW_TILE = { height: 90, width: 160 } as const

export const isTall = (playbackId: string) => playbackId.startsWith('story-')

/** The same id always gets the same film. */
export const filmOf = (playbackId: string): string => {
  const films = isTall(playbackId) ? TALL : WIDE
  const sum = [...playbackId].reduce((total, sign) => total + (sign.codePointAt(0) ?? 0), 0)
  return films[sum % films.length] ?? WIDE[0]
}

/** Reads a film or its preview pictures. */
export const readFilm = remember((file: string) =>
  readFileSync(projectFile(`server/videos/${file}`)),
)
