import type { Leagues } from '../leagues/contract'
import type { Season } from '../season/types'
import type { Reminder } from '../vuzazad/lastSeason'
import { eventLettersOf } from './eventLetters'
import { keeperLettersOf } from './keeperLetters'
import { type Letter, lettersOf } from './letters'

interface Senders {
  readonly leagues: Leagues
  /** E-mails about users' accounts and data. */
  readonly personalLetters: () => readonly Letter[]
  readonly reminders: readonly Reminder[]
  readonly season: Season
}

/** All e-mails that the game has sent so far. */
export const allLetters =
  ({ leagues, personalLetters, reminders, season }: Senders) =>
  (): Letter[] => {
    // Waivers and trades may have been decided since the last request.
    leagues.settle()
    return [
      ...personalLetters(),
      ...lettersOf(leagues, reminders),
      ...eventLettersOf(season, leagues),
      ...keeperLettersOf(season, leagues),
    ]
  }
