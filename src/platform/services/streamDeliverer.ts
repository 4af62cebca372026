import { httpRequest } from '../network/http'

/** What names the delivery network in each kind of playlist. */
export const ANVATO_CDN_TAGS = { DASH: 'anvatoCdnProvider', HLS: '#ANVATO-CDN-PROVIDER' } as const

const MARKS = new RegExp(`${ANVATO_CDN_TAGS.HLS}:(\\S+)|${ANVATO_CDN_TAGS.DASH}="([^"]+)"`)

/** The name of the network that delivers a stream; `undefined` if the playlist doesn't name it. */
export const findStreamDeliverer = async (address: string): Promise<string | undefined> => {
  try {
    const reply = await httpRequest(address)
    const [, ofList, ofManifest] = MARKS.exec(await reply.text()) ?? []
    return ofList ?? ofManifest
  } catch {
    return undefined
  }
}
