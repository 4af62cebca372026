import { type ImageURISource, PixelRatio } from 'react-native'
import { cdnDomain } from '@/config/environment/hosts'

/** The image composer, a service that loads a picture from any address and scales it. */
export const IMAGE_COMPOSER_BASE_URL = cdnDomain
const COMPOSER_HOST = new URL(IMAGE_COMPOSER_BASE_URL).hostname

export interface ImageSourceRecord extends ImageURISource {
  readonly imageCache?: ImageCachePolicy
  /** How soon the picture loads compared to others. Only browsers follow it. */
  readonly imagePriority?: ImagePriority | undefined
}

type ImagePriority = 'high' | 'low' | 'normal'
export type ImageCachePolicy = 'immutable' | 'web' | 'cacheOnly'

/** An address, a built-in picture (a number) or a platform source. */
export type ImageSource = string | number | ImageSourceRecord | null | undefined

export interface ImageFade {
  readonly direction: string
  readonly value: number | string
  /** Such as "#FFFFFF". */
  readonly background: string
}

export interface ImageOptions {
  readonly source?: ImageSource
  /** In points. The composer needs to know `height` or `width`. */
  readonly height?: number | undefined
  readonly width?: number | undefined
  readonly compression?: number | undefined
  readonly cropMode?: string | undefined
  readonly gravity?: string | undefined
  readonly colorize?: string | undefined
  readonly fade?: ImageFade | undefined
  readonly format?: string | undefined
  /** Loads the address directly, without the composer. */
  readonly useSourceDirectly?: boolean | undefined
  readonly imageCache?: ImageCachePolicy | undefined
  readonly imagePriority?: ImagePriority | undefined
}

/** Quality (0 to 100) for pictures that need more than the default. */
export const FINE_COMPRESSION = 80

const FORMAT_PLACEHOLDER = '{formatInstructions}'

const isComposed = (url: string) => url.includes(IMAGE_COMPOSER_BASE_URL)

/** Reduces a composer's address to the original picture's, unless it combines several pictures. */
export const getImageComposerCleanedUrl = (url: string) => {
  const start = url.lastIndexOf('https')
  if (start < 0 || !isComposed(url) || url.includes('l_fetch')) return url
  const source = url.slice(start)
  return source.includes('?') ? encodeURIComponent(source) : source
}

const parameterOf = (query: string, name: string) =>
  query
    .split('&')
    .find((pair) => pair.startsWith(`${name}=`) && pair.length > name.length + 1)
    ?.slice(name.length + 1)

/** The original address of a picture, encoded for use in a composer's address. */
export const getOriginalUrl = (url: unknown): string | null => {
  if (typeof url !== 'string' || url.includes('data:image') || url.startsWith('/')) return null
  const [address = '', query] = url.split('?')
  if (query === undefined) return getImageComposerCleanedUrl(address)
  const source = isComposed(address) && parameterOf(query, 'l')
  if (source) return source
  return url.includes(COMPOSER_HOST) ? url : encodeURIComponent(url)
}

const devicePixels = (prefix: string, points: number | undefined) =>
  points && `${prefix}${PixelRatio.getPixelSizeForLayoutSize(points)}`

const optionsSegment = (options: ImageOptions) =>
  [
    `q_${options.compression}`,
    devicePixels('h_', options.height),
    devicePixels('w_', options.width),
    `c_${options.cropMode}`,
    options.gravity && `g_${options.gravity}`,
    options.colorize && `e_colorize,co_${options.colorize}`,
    options.format && `f_${options.format}`,
  ]
    .filter(Boolean)
    .join(',')

const fadeSegment = ({ direction, value, background }: ImageFade) => {
  const axis = direction === 'vertical' ? 'y' : 'x'
  return `e_gradient_fade,${axis}_${value},b_rgb:${background.replace('#', '')}`
}

/** The source for an image view. Remote pictures are requested in the size of the view. */
export const getSource = (options: ImageOptions): ImageSource => {
  const { source, height, width, fade, useSourceDirectly } = options
  const { imageCache = 'immutable', imagePriority = 'normal' } = options
  if (useSourceDirectly && typeof source === 'string' && source) return { uri: source }

  const address = getOriginalUrl(source)
  if (!address) return source
  if (!height && !width) return null
  if (address.includes(COMPOSER_HOST)) return { uri: address }

  const orders = [optionsSegment(options), ...(fade ? [fadeSegment(fade)] : [])]
  if (address.includes(FORMAT_PLACEHOLDER)) {
    return { uri: address.replace(FORMAT_PLACEHOLDER, `f_png,${orders.join('/')}`) }
  }
  const uri = [IMAGE_COMPOSER_BASE_URL, 'image', 'fetch', ...orders, address].join('/')
  return { uri, imageCache, imagePriority }
}
