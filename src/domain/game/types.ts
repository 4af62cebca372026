import type {
  reduceGameConfig,
  reduceToGameStatConfigType,
  reduceToPositionCategoryConfigType,
  reduceToRosterSlotConfigType,
} from './gameRecords'

// The season's definitions, which are the same for every league.
export type GameConfig = ReturnType<typeof reduceGameConfig>
export type RosterSlotConfig = ReturnType<typeof reduceToRosterSlotConfigType>
export type GameStatConfig = ReturnType<typeof reduceToGameStatConfigType>
export type PositionCategoryConfig = ReturnType<typeof reduceToPositionCategoryConfigType>
