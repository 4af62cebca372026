export const LiveStreamContentTypes = {
  AUDIO: 'AUDIO',
  GAME: 'GAME',
  QORNETWORK: 'QORNETWORK',
  POSTGAMESHOW: 'POSTGAMESHOW',
  PREGAMESHOW: 'PREGAMESHOW',
  PREMIUMSPECIALEVENT: 'PREMIUM-SPECIALEVENT',
  BRIVIO: 'BRIVIO',
  SERIES: 'SERIES',
  SPECIALEVENT: 'SPECIALEVENT',
  SPORTSNONEVENT: 'SPORTSNON-EVENT',
  SPORTSEVENT: 'SPORTSEVENT',
} as const

/** The league's own streams: its TV network, the Brivio channel and the QOR Channel. */
export const HostNetworkEnum = { QORN: 'QORN', QORBX: 'QORBX', QORDC1: 'QORDC1' } as const

export const THUMBNAIL_TYPES = {
  GAME_PREVIEW: 'game preview',
  LIVE_SHOW_PREVIEW: 'live show preview',
  NO_THUMBNAIL: 'no thumbnail',
  STATIC_IMAGE: 'static image',
} as const
