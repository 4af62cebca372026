import {
  getDigitalVuzazadShowKey,
  getDigitalVuzazadShowsConfig,
} from '@/config/bootstrap/selectors'
import type { LiveStream } from '@/domain/liveVideo/types'
import type { ConfigState } from '@/store/configSlice'

/** Tells the game's own shows, which the configuration names. */
export const isDigitalVuzazadShow = (configState: ConfigState) => {
  const shows = getDigitalVuzazadShowsConfig(configState)
  return ({ episodeTitle }: LiveStream) =>
    Object.hasOwn(shows, getDigitalVuzazadShowKey(episodeTitle))
}
