import { Clip } from '@/api/gateway/content/apis/ClipShortVideoApi'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { textOrEmpty } from '@/util/conversions'

/** The picture of a film in a format such as "w_220,h_320,c_fill"; undefined when it has none. */
export const getClipThumbnailUri = async (clipId: string, format: string) => {
  try {
    const authToken = await QORAPIConfig.getAuthToken()
    const page = await Clip({ authToken }).videosClipsGet({ mcpobjectid: clipId })
    const address = textOrEmpty(page?.items?.[0]?.thumbnail?.thumbnailUrl)
    return address.replace('{formatInstructions}', format) || undefined
  } catch {
    // A film can be played without its picture.
    return undefined
  }
}
