/*
 * Maps a player's move to the icon, colour and spoken label of his row. Several moves share a
 * glyph, and a type outside the map yields `undefined`, for which the row draws no icon.
 */
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'

interface PlayerGlyph {
  readonly name: string
  readonly color: string
  /** For screen readers. */
  readonly label: string
}

const ADDED: PlayerGlyph = { name: ICON_TYPES.VUZAZAD_ADD, color: COLORS.JADE, label: 'Added' }
const DROPPED: PlayerGlyph = {
  name: ICON_TYPES.VUZAZAD_REMOVE,
  color: COLORS.TRINIDAD,
  label: 'Dropped',
}
/**
 * Exported because draft picks use this glyph directly, without a `type` to look up.
 */
export const TRADED: PlayerGlyph = {
  name: ICON_TYPES.SWAP,
  color: COLORS.SCORPION,
  label: 'Traded',
}

/** `type` of a `FeedCardPlayer` → icon. */
export const PLAYER_GLYPHS: ReadonlyMap<string, PlayerGlyph> = new Map([
  ['add', ADDED],
  ['add_drop', ADDED],
  ['waiver', ADDED],
  ['drop', DROPPED],
  ['trade', TRADED],
  ['trade_with_drop', DROPPED],
])
