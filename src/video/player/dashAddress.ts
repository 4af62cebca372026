import { httpRequest } from '@/platform/network/http'
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import { readXml, textIn } from '@/util/readXml'
import { valueAt } from '@/util/shapeRecord'

const isDash = (address: string) => getMediaFileExtension(address).toLowerCase() === 'mpd'

/** The address that a DASH manifest names for its stream, or else the given address. */
export const findDashAddress = async (address: string): Promise<string> => {
  if (!isDash(address)) return address
  try {
    const reply = await httpRequest(address)
    const location = textIn(valueAt(readXml(await reply.text()), 'MPD', 'Location'))
    const found = new URL(location || address, reply.url).href
    // Players recognise the format only by the file's extension.
    return isDash(found) ? found : address
  } catch {
    // The player will report what is wrong with the address.
    return address
  }
}
