import { isTelevision } from '@/platform/system/device'
import { perfectSize } from '../television/perfectSize'

const size = (fontSize: number, lineHeight: number) => ({ fontSize, lineHeight })

const TELEVISION = {
  body: size(perfectSize(32), perfectSize(48)),
  errorCode: size(perfectSize(32), perfectSize(48)),
  headline: size(perfectSize(60), perfectSize(90)),
}

const SIZES = [
  { body: size(24, 36), errorCode: size(20, 30), from: 1080, headline: size(48, 72) },
  { body: size(16, 24), errorCode: size(12, 18), from: 750, headline: size(24, 36) },
  { body: size(14, 22), errorCode: size(10, 15), from: 0, headline: size(16, 24) },
] as const

/** Font sizes of an error. On a television they don't depend on the player's width. */
export const getFontsByWidth = (width: number, isForTelevision = isTelevision) =>
  isForTelevision ? TELEVISION : (SIZES.find(({ from }) => width >= from) ?? SIZES[2])

/** The font size of a plain message, so that all of it fits into a small player. */
export const fitMessage = (message: string, width: number, isForTelevision = isTelevision) => {
  if (isForTelevision) return size(perfectSize(40), perfectSize(52))
  const fitting = Math.round((0.4 * width) / Math.sqrt(message.length || 1))
  const fontSize = Math.min(fitting, getFontsByWidth(width, false).headline.fontSize)
  return size(fontSize, fontSize + 4)
}
