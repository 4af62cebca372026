import type { LiveStream } from '@/domain/liveVideo/types'

/** A stream of the catalogue as an entry of the player's list, which looks for it by `mcpID`. */
export const asPlayed = (stream: LiveStream): LiveStream => ({
  ...stream,
  mcpID: stream.mcpPlaybackId,
})
