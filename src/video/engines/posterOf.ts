/*
 * Chooses a video's still picture and derives from it the cropped one for the device's media
 * controls.
 */
import { FINE_COMPRESSION, getSource } from '@/components/image/composerUrls'
import { DEFAULT_POSTER_IMG_SRC } from '../cards/defaultPoster'
import type { VideoItem } from '../videoItem'

/**
 * `||` also passes over empty strings. Without a video the result is `undefined`, not the default
 * picture.
 */
export const posterOf = (video: VideoItem | undefined): string | undefined =>
  video && (video.posterImage || video.preferredImage || video.imageSrc || DEFAULT_POSTER_IMG_SRC)

const ARTWORK = { compression: FINE_COMPRESSION, cropMode: 'fill', height: 256, width: 256 }

/** The square picture that the device shows with its own media controls. */
export const artworkOf = (video: VideoItem): string | undefined => {
  const source = getSource({ ...ARTWORK, source: posterOf(video) })
  // Only a source object has a `uri`; other results give no artwork.
  return typeof source === 'object' && source ? source.uri : undefined
}
