import { httpRequest } from '@/platform/network/http'
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import { readXml, textIn } from '@/util/readXml'
import { valueAt } from '@/util/shapeRecord'

const isDash = (address: string) => getMediaFileExtension(address).toLowerCase() === 'mpd'

/** Where a stream of this form really is, which its own description may say; any other one stays. */
export const findDashAddress = async (address: string): Promise<string> => {
  if (!isDash(address)) return address
  try {
    const reply = await httpRequest(address)
    const location = textIn(valueAt(readXml(await reply.text()), 'MPD', 'Location'))
    const found = new URL(location || address, reply.url).href
    // By its name alone a player knows the form.
    return isDash(found) ? found : address
  } catch {
    // The player finds out what is wrong with it, and says so.
    return address
  }
}
