import {
  getDigitalVuzazadShowKey,
  getDigitalVuzazadShowsConfig,
} from '@/config/bootstrap/selectors'
import type { LiveStream } from '@/domain/liveVideo/types'
import type { ConfigState } from '@/store/configSlice'

/** Whether a stream is one of this app's own shows, which are listed in the configuration. */
export const isDigitalVuzazadShow = (configState: ConfigState) => {
  const shows = getDigitalVuzazadShowsConfig(configState)
  return ({ episodeTitle }: LiveStream) =>
    Object.hasOwn(shows, getDigitalVuzazadShowKey(episodeTitle))
}
