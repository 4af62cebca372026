import { httpRequest } from '../network/http'
import { findStream } from './dateRanges'
import { isPlaylist } from './mediaFile'
import { findStatus } from './VideoFailures'

/** The address of a stream's last piece. */
const findLastPiece = async (address: string): Promise<string> => {
  const reply = await httpRequest(address)
  const playlist = await reply.text()
  const stream = findStream(playlist, address)
  if (stream) return findLastPiece(stream)
  const piece = playlist.split(/\r?\n/).findLast((line) => line !== '' && !line.startsWith('#'))
  return new URL(piece ?? '', address).href
}

/** Whether a video's data can be loaded. For a stream, this also asks for one of its pieces. */
export const isVideoReachable = async (address: string): Promise<boolean> => {
  try {
    const status = await findStatus(isPlaylist(address) ? await findLastPiece(address) : address)
    return status >= 200 && status < 300
  } catch {
    return false
  }
}
