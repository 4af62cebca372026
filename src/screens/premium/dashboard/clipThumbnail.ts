import { Clip } from '@/api/gateway/content/apis/ClipShortVideoApi'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { textOrEmpty } from '@/util/conversions'

/** Address of a video's picture, in a format such as "w_220,h_320,c_fill". */
export const getClipThumbnailUri = async (clipId: string, format: string) => {
  try {
    const authToken = await QORAPIConfig.getAuthToken()
    const page = await Clip({ authToken }).videosClipsGet({ mcpobjectid: clipId })
    const address = textOrEmpty(page?.items?.[0]?.thumbnail?.thumbnailUrl)
    return address.replace('{formatInstructions}', format) || undefined
  } catch {
    // The video can be played without a picture.
    return undefined
  }
}
