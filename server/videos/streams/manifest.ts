/*
 * Describes a stream as a DASH manifest, built as text from the same `Span` that the playlists
 * use. One template of piece numbers and times is repeated for each quality and each caption
 * language, so they all cover the same stretch. A recording gets a fixed length, while a live
 * stream gets a start time and a window that moves on with each request.
 */
import { CAPTIONS } from './captions'
import { PIECE_SECONDS } from './cutFilm'
import { CODECS, QUALITIES, type Span } from './playlists'

const PIECE = `PT${PIECE_SECONDS}S`

/** How far a live stream is behind, in pieces. */
const DELAY = 3

const typeOf = ({ count, first, live }: Span) => {
  if (!live) return `type="static" mediaPresentationDuration="PT${count * PIECE_SECONDS}S"`
  // Players add a piece's `t` to this time. As `t` counts from piece 0, the start must lie that
  // much earlier: if `first` is 100, it is 300 seconds before `startsAt`. It stays the same while
  // the window moves.
  const start = new Date(live.startsAt - first * PIECE_SECONDS * 1000).toISOString()
  return [
    `type="dynamic" availabilityStartTime="${start}" minimumUpdatePeriod="${PIECE}"`,
    `timeShiftBufferDepth="PT${count * PIECE_SECONDS}S"`,
    `suggestedPresentationDelay="PT${DELAY * PIECE_SECONDS}S"`,
  ].join(' ')
}

/**
 * The DASH counterpart of a stream's playlists, with the same pieces. `Location` is the address to
 * play, `UTCTiming` the league's time, and `anvatoCdnProvider` the delivery network (CDN).
 */
export const writeManifest = (span: Span, film: string, now: number): string => {
  // Without a `timescale`, `t` and `d` are in seconds. `r` counts the repeats after the first
  // piece, so 8 pieces need `r="7"`.
  const { count, first } = span
  const piecesAt = (files: string) =>
    [
      `<SegmentTemplate startNumber="${first}" ${files}><SegmentTimeline>`,
      `<S t="${first * PIECE_SECONDS}" d="${PIECE_SECONDS}" r="${count - 1}"/>`,
      '</SegmentTimeline></SegmentTemplate>',
    ].join('')
  const pictures = QUALITIES.map(({ bandwidth, film: copy, name, resolution }) => {
    const [width, height] = resolution.split('x')
    // Relative to `/videos/manifests/<id>/`, this leads to `/videos/pieces/`. `$Number$` is filled
    // in by the player, counting from `startNumber`.
    const pieces = `../../pieces/${film}${copy}`
    return [
      `<Representation id="${name}" bandwidth="${bandwidth}" width="${width}" height="${height}">`,
      piecesAt(`initialization="${pieces}/start.mp4" media="${pieces}/$Number$.m4s"`),
      '</Representation>',
    ].join('')
  })
  const captions = Object.entries(CAPTIONS).map(([language, { name }]) =>
    [
      `<AdaptationSet contentType="text" mimeType="text/vtt" lang="${language}">`,
      `<Label>${name}</Label><Representation id="${language}" bandwidth="100">`,
      piecesAt(`media="../../captions/${language}/$Number$.vtt"`),
      '</Representation></AdaptationSet>',
    ].join(''),
  )
  return [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<MPD xmlns="urn:mpeg:dash:schema:mpd:2011" profiles="urn:mpeg:dash:profile:isoff-live:2011" anvatoCdnProvider="local-league" minBufferTime="${PIECE}" ${typeOf(span)}>`,
    '<Location>film.mpd</Location>',
    `<UTCTiming schemeIdUri="urn:mpeg:dash:utc:direct:2014" value="${new Date(now).toISOString()}"/>`,
    '<Period id="film" start="PT0S">',
    `<AdaptationSet contentType="video" mimeType="video/mp4" codecs="${CODECS}" frameRate="25" segmentAlignment="true">`,
    ...pictures,
    '</AdaptationSet>',
    ...captions,
    '</Period>',
    '</MPD>',
  ].join('\n')
}
