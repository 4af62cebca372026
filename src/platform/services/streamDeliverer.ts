import { httpRequest } from '../network/http'

/** Two notations for the delivery network in a playlist. */
const MARKS = /#ANVATO-CDN-PROVIDER:(\S+)|anvatoCdnProvider="([^"]+)"/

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
