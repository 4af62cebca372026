/** Network → the icon and the word on its badge. */
export const NETWORK_BADGES: Readonly<Record<string, readonly [mark: string, word: string]>> = {
  'Beacon 9': ['lighthouse-on', 'Beacon 9'],
  'Channel Amber': ['hexagon', 'Amber'],
  Fernlight: ['leaf', 'Fernlight'],
  Norwester: ['weather-windy', 'Norwester'],
  'Norwester Plus': ['weather-windy', 'NW Plus'],
  Parade: ['flag-variant', 'Parade'],
  QORBX: ['flash', 'Brivio'],
  QORDC1: ['television-play', 'Channel'],
  QORN: ['football', 'Network'],
  VEDOVA1: ['eye', 'Vision'],
  VEDOVA2: ['chart-bar', 'Stats'],
}

/** File name of a channel's picture → its icon, word and colour. */
export const CHANNEL_PICTURES = new Map<
  string,
  readonly [mark: string, word: string, color: string]
>([
  ['brivio_horizontal_dark', ['flash', 'QOR Brivio', '#101010']],
  ['brivio_outline_active', ['flash-outline', 'Brivio', '#00aacc']],
  ['brivio_outline_inactive', ['flash-outline', 'Brivio', '#767676']],
  ['network_outline_active', ['football', 'Network', '#00aacc']],
  ['network_outline_inactive', ['football', 'Network', '#767676']],
])
