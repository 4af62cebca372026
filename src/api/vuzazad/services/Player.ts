import { getRequest } from '../request'
import type { Fields } from './endpoint'

/** One player, whatever the league. */
export const Player = {
  details: (params: Fields) =>
    getRequest({ apiEndpoint: 'player/details', apiVersion: 'v2', params }),
  videos: (params: Fields) =>
    getRequest({ apiEndpoint: 'player/videos', apiVersion: 'v2', params }),
}
