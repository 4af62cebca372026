import type {
  reduceGameConfig,
  reduceToGameStatConfigType,
  reduceToPositionCategoryConfigType,
  reduceToRosterSlotConfigType,
} from './gameRecords'

// What the season defines for every league.
export type GameConfig = ReturnType<typeof reduceGameConfig>
export type RosterSlotConfig = ReturnType<typeof reduceToRosterSlotConfigType>
export type GameStatConfig = ReturnType<typeof reduceToGameStatConfigType>
export type PositionCategoryConfig = ReturnType<typeof reduceToPositionCategoryConfigType>
