import { endpoints, type Fields } from './endpoint'

const { getOpen } = endpoints('v2')

/** One player, independent of a league. */
export const Player = {
  details: getOpen<Fields>('player/details'),
  videos: getOpen<Fields>('player/videos'),
}
