import type {
  reduceGameConfig,
  reduceToGameStatConfigType,
  reduceToPositionCategoryConfigType,
  reduceToRosterSlotConfigType,
} from './gameRecords'

// Definitions that a season has for all leagues.
export type GameConfig = ReturnType<typeof reduceGameConfig>
export type RosterSlotConfig = ReturnType<typeof reduceToRosterSlotConfigType>
export type GameStatConfig = ReturnType<typeof reduceToGameStatConfigType>
export type PositionCategoryConfig = ReturnType<typeof reduceToPositionCategoryConfigType>
