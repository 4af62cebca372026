import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from './types'

// How a rule is read from a league's settings, with what counts where the league has set nothing.
// That is for the league's own replies alone: what an editor's user has emptied stays empty.

type Settings = Partial<LeagueSettings>
type FieldOf<Kind> = {
  [Name in keyof LeagueSettings]-?: LeagueSettings[Name] extends Kind | null | undefined
    ? Name
    : never
}[keyof LeagueSettings]

/** A number of teams, players or days. */
export const count = (field: FieldOf<number>, unset: number) => ({
  read: (settings: Settings) => settings[field] || unset,
  unset,
})

export const choice = (field: FieldOf<number | string>, unset: string) => ({
  read: (settings: Settings) => String(settings[field] ?? '') || unset,
  unset,
})

/** Where the league says nothing, the game's catalogue has a default. */
export const choiceOfGame = (field: FieldOf<number | string>, unset: string) => ({
  read: (settings: Settings, catalogue?: GameState['settings']) =>
    String(settings[field] || catalogue?.[field]?.default || unset),
  unset,
})

/** Nothing is a choice of its own: no limit, no deadline, nobody who reviews. */
export const choiceOrNone = (field: FieldOf<number | string>) => ({
  ...choice(field, ''),
  hasNone: true,
})

export const yesOrNo = (field: FieldOf<boolean>) => ({
  read: (settings: Settings) => settings[field] ?? false,
  unset: false,
})
