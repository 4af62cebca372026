/*
 * Answers requests for streams without ads: playlists, manifests, pieces, captions and preview
 * pictures. Each request becomes a `StreamCall`, and `spanOf` decides from the clock and the
 * programs which pieces exist, for playlists and manifests alike. Those texts then lead players to
 * the piece and caption routes, which work from a film or language and a piece number and know
 * nothing of the video. An unknown name is refused through `found`.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { range } from '@/util/values'
import { found } from '../../gateway/found'
import { fieldsOf } from '../../http/fields'
import type { Route } from '../../http/routes'
import type { Season } from '../../season/types'
import { findPrograms } from '../broadcasts'
import { filmOf, readFilm, STREAMED_FILMS } from '../films'
import { findRecording } from '../recordings'
import { readBif, writeBif } from './bif'
import { captionsIn, NO_CAPTIONS, writeCaptions } from './captions'
import { cutFilm, pieceAt } from './cutFilm'
import { writeManifest } from './manifest'
import { countPieces, pieceOnAir, startOfPiece } from './pieces'
import { type Span, writeChoices, writePieces } from './playlists'

interface StreamCall {
  /** File name without its extension. */
  readonly name: string
  /** Id of the video, or name of the film or language. */
  readonly of: string
  readonly reply: FastifyReply
  readonly season: Season
}

export const toStreamCall =
  (season: Season) =>
  (request: FastifyRequest, reply: FastifyReply): StreamCall => {
    const fields = fieldsOf(request)
    return { name: fields.text('name').replace(/\.\w+$/, ''), of: fields.text('of'), reply, season }
  }

/** How many pieces a player can go back in a live stream. */
const LIVE_PIECES = 8

/**
 * A video without programs on air is taken for a recording, and `countPieces` refuses it if it
 * isn't one. A live window ends just before the piece on air: if that is 1000, the window has 992
 * to 999.
 */
const spanOf = ({ of, season }: StreamCall): Span => {
  const programs = findPrograms(season, of)
  if (programs.length === 0) return { count: countPieces(season, of), first: 0 }
  const first = pieceOnAir(season, season.now()) - LIVE_PIECES
  return { count: LIVE_PIECES, first, live: { programs, startsAt: startOfPiece(season, first) } }
}

const playlist = (call: StreamCall) => {
  const { name, of } = call
  // Comes before the check for `main`, so that an unknown video has no main playlist either.
  const span = spanOf(call)
  if (name === 'main') return writeChoices()
  const film = filmOf(of)
  return writePieces(name, span, (index) => ({ film, index }))
}

const manifest = (call: StreamCall) =>
  writeManifest(spanOf(call), filmOf(call.of), call.season.now())

/**
 * Takes nothing but digits, and at most nine, so the result is a whole number that is exact.
 */
const numberIn = ({ name }: StreamCall) => Number(found(/^\d{1,9}$/.exec(name) ?? []))

const piece = async (call: StreamCall) => {
  const film = found(STREAMED_FILMS.filter((one) => one === call.of))
  const isStart = call.name === 'start'
  const bytes = isStart ? (await cutFilm(film)).start : await pieceAt(film, numberIn(call))
  return call.reply.type('video/mp4').send(bytes)
}

const captions = (call: StreamCall) => {
  // Looked up even for `none`, the file that playlists name for ads, so an unknown language is
  // refused there too.
  const language = found([captionsIn(call.of)])
  return call.name === 'none' ? NO_CAPTIONS : writeCaptions(language, numberIn(call))
}

/** A file has at most this many preview pictures, to keep it small. */
const MOST_PREVIEWS = 60

const previews = ({ of, reply, season }: StreamCall) => {
  const { seconds } = found([findRecording(season, of)])
  const { pictures } = readBif(readFilm(`${filmOf(of)}.bif`))
  // A recording of 1200 seconds gets a picture every 20 seconds, 60 in all. The film's own
  // pictures are picked by second and start over when they run out: with 24 of them, second 40
  // shows picture 16.
  const step = Math.ceil(seconds / MOST_PREVIEWS)
  const shown = range(0, Math.ceil(seconds / step) - 1).flatMap(
    (index) => pictures[(index * step) % pictures.length] ?? [],
  )
  return reply.type('application/octet-stream').send(writeBif({ pictures: shown, step }))
}

/** Videos that aren't streamed play one whole film, so the film's preview pictures fit them. */
const sheet = ({ name, of, reply }: StreamCall) =>
  reply.type('image/jpeg').send(found(name === 'pvw-M0' ? [readFilm(`${filmOf(of)}.jpg`)] : []))

/**
 * With `no-cache`, a stored copy must be checked with the server before it is used again, as a
 * live playlist soon changes.
 */
const typed = (type: string, answer: (call: StreamCall) => string) => (call: StreamCall) =>
  call.reply.type(type).header('Cache-Control', 'no-cache').send(answer(call))

/**
 * `:of` is a film for pieces, a language for captions and a video's id elsewhere. Playlists and
 * manifests point to pieces and captions with `../../`, so their paths must keep this depth.
 */
export const STREAM_ROUTES: readonly Route<StreamCall>[] = [
  ['GET', '/videos/streams/:of/:name', typed('application/vnd.apple.mpegurl', playlist)],
  ['GET', '/videos/manifests/:of/:name', typed('application/dash+xml', manifest)],
  ['GET', '/videos/pieces/:of/:name', piece],
  ['GET', '/videos/captions/:of/:name', typed('text/vtt', captions)],
  ['GET', '/videos/previews/:of/:name', previews],
  ['GET', '/videos/sheets/:of/:name', sheet],
]
