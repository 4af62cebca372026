import { readFileSync } from 'node:fs'
import { projectFile } from '../projectFile'
import { remember } from '../season/collections'

/** `scripts/videos` films them. Stories are watched on a phone held upright. */
const WIDE = ['wide-1', 'wide-2'] as const
const TALL = ['tall-1', 'tall-2'] as const

/** Fills the breaks of streams that come with ads. */
export const AD_FILM = 'ad-1'

/** Streams choose between them and a smaller copy of each. */
export const STREAMED_FILMS = [...WIDE, AD_FILM].flatMap((film) => [film, `${film}-small`])

/** The size of each of the small pictures that come together in one. */
export const PREVIEW_TILE = { height: 90, width: 160 } as const

export const isTall = (playbackId: string) => playbackId.startsWith('story-')

/** The same id always gets the same film, and its neighbour mostly another. */
export const filmOf = (playbackId: string): string => {
  const films = isTall(playbackId) ? TALL : WIDE
  const sum = [...playbackId].reduce((total, sign) => total + (sign.codePointAt(0) ?? 0), 0)
  return films[sum % films.length] ?? WIDE[0]
}

/** A film or its pictures, by the name of the file. */
export const readFilm = remember((file: string) =>
  readFileSync(projectFile(`server/videos/${file}`)),
)
