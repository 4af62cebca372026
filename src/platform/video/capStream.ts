import { base64Encode } from '../system/base64'
import { readAttributes } from './dateRanges'

const QUALITY = '#EXT-X-STREAM-INF:'
const URI = /URI="([^"]+)"/

const bitrateOf = (line: string) =>
  line.startsWith(QUALITY) ? Number(readAttributes(line).BANDWIDTH) : 0

const withWholeAddresses = (line: string, base: string) => {
  const toWhole = (address: string) => new URL(address, base).href
  if (line.startsWith('#')) return line.replace(URI, (_, uri) => `URI="${toWhole(uri)}"`)
  return line && toWhole(line)
}

/**
 * The address of a stream without the qualities above a bitrate; the lowest one always stays. The
 * device's player takes no limit, so it gets a playlist without the higher qualities.
 */
export const capStream = (playlist: string, address: string, maxBitrate: number): string => {
  const lines = playlist.split(/\r?\n/)
  const limit = Math.max(maxBitrate, Math.min(...lines.map(bitrateOf).filter(Boolean)))
  const isBeyond = (line = '') => bitrateOf(line) > limit
  // The line after a quality is its address.
  const kept = lines.filter((line, index) => !isBeyond(line) && !isBeyond(lines[index - 1]))
  if (kept.length === lines.length) return address
  const whole = kept.map((line) => withWholeAddresses(line, address))
  return `data:application/x-mpegurl;base64,${base64Encode(whole.join('\n'))}`
}
