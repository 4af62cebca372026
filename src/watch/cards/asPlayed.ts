import type { LiveStream } from '@/domain/liveVideo/types'

/** Converts a live stream for the player, which finds streams by `mcpID`. */
export const asPlayed = (stream: LiveStream): LiveStream => ({
  ...stream,
  mcpID: stream.mcpPlaybackId,
})
