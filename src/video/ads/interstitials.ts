import { httpRequest } from '@/platform/network/http'
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import { textOrEmpty } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { elementsOf, readXml, textIn } from '@/util/readXml'
import { recordAt } from '@/util/shapeRecord'
import type { AdBreak } from '../videoItem'

/** In ms, for each request. */
const PATIENCE = 5000

/** Extensions of media files, which have no data about ads. */
const MEDIA = ['m3u8', 'mp4', 'mpd', 'webm']

/** In the document, `end` is one second after the end of the ad break. */
export const parseInterstital = (interstitial: unknown): AdBreak => {
  const times = recordAt(interstitial)
  const start = Number(textIn(times.start))
  const end = Number(textIn(times.end)) - 1
  return { adDuration: end - start, end, start }
}

/** A stream's ad breaks. A break without an end is left out. */
export const parseInterstitialsXml = (document: string): readonly AdBreak[] =>
  elementsOf(recordAt(readXml(document), 'atv', 'body', 'interstitialGroup').interstitial)
    .map(parseInterstital)
    .filter(({ adDuration }) => adDuration > 0)

const read = async (address: string) => {
  const { status, text } = await httpRequest(address, { timeout: PATIENCE })
  if (status !== 200) throw new Error(`${address} answers with ${status}`)
  return text()
}

interface StitchedStream {
  readonly interstitialAdPositions: readonly AdBreak[]
  readonly masterM3u8: string
  readonly sessionId: string
}

/** The play service's answer about a stream with ads in it; `undefined` if there is none. */
export const getInterstitialAdPositions = async (
  accessUrl: string,
): Promise<StitchedStream | undefined> => {
  if (MEDIA.includes(getMediaFileExtension(accessUrl).toLowerCase())) return undefined
  const access = recordAt(parseJson(await read(accessUrl).catch(() => '')))
  const masterM3u8 = textOrEmpty(access.master_m3u8)
  if (!masterM3u8) return undefined
  return {
    // Without the list of ad breaks, the stream still plays. Its ads then count as part of the
    // film.
    interstitialAdPositions: await read(textOrEmpty(access.interstitials))
      .then(parseInterstitialsXml)
      .catch(() => []),
    masterM3u8,
    sessionId: textOrEmpty(access.session_id),
  }
}
