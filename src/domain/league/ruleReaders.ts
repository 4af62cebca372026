import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from './types'

// How to read rules from the backend's settings. `unset` is the default if the league has no value.
// Don't read an editor's changes like this, because a field that the user empties must stay empty.

type Settings = Partial<LeagueSettings>
type FieldOf<Kind> = {
  [Name in keyof LeagueSettings]-?: LeagueSettings[Name] extends Kind | null | undefined
    ? Name
    : never
}[keyof LeagueSettings]

/** For numbers. 0 counts as no value. */
export const count = (field: FieldOf<number>, unset: number) => ({
  read: (settings: Settings) => settings[field] || unset,
  unset,
})

export const choice = (field: FieldOf<number | string>, unset: string) => ({
  read: (settings: Settings) => String(settings[field] ?? '') || unset,
  unset,
})

/** For rules whose default is in the game's catalogue. */
export const choiceOfGame = (field: FieldOf<number | string>, unset: string) => ({
  read: (settings: Settings, catalogue?: GameState['settings']) =>
    String(settings[field] || catalogue?.[field]?.default || unset),
  unset,
})

/** For rules that can be off: no limit, no deadline, no review. */
export const choiceOrNone = (field: FieldOf<number | string>) => ({
  ...choice(field, ''),
  hasNone: true,
})

export const yesOrNo = (field: FieldOf<boolean>) => ({
  read: (settings: Settings) => settings[field] ?? false,
  unset: false,
})
