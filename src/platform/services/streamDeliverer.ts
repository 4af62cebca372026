import { httpRequest } from '../network/http'

/** By either of these a playlist says which network brings its stream. */
const MARKS = /#ANVATO-CDN-PROVIDER:(\S+)|anvatoCdnProvider="([^"]+)"/

/** Nothing where the playlist keeps it to itself, or can't be read. */
export const findStreamDeliverer = async (address: string): Promise<string | undefined> => {
  try {
    const reply = await httpRequest(address)
    const [, ofList, ofManifest] = MARKS.exec(await reply.text()) ?? []
    return ofList ?? ofManifest
  } catch {
    return undefined
  }
}
