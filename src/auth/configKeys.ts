/** Keys of the server's configuration for accounts and the watch screen. */
export const CONFIG_KEYS = {
  ALT_STREAMS_NETWORKS: 'alt.streams.networks',
  ALT_STREAM_ORDER: 'alt.stream.order',
  AUDIO_STREAM_ORDER: 'audio.stream.order',
  PREGAME_SHOWS_ORDER: 'pregame.shows.order',
  CURRENT_TERMS: 'current.terms',
  CURRENT_PRIVACY_POLICY: 'current.privacy.policy',
} as const
