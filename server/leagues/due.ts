import type { Random } from '../season/random'
import type { Season } from '../season/types'
import type { League, LeagueTeam } from './types'

/**
 * An event at a certain time. It happens as of that time, even if the league is only read later.
 */
export interface Due {
  readonly at: number
  readonly happen: () => void
}

/** A source of events; `next` returns its earliest one. */
export interface Book {
  readonly next: () => Due | undefined
}

/** If several are due at the same time, the first in the list wins. */
export const earliest = (dues: readonly Due[]): Due | undefined =>
  dues.reduce<Due | undefined>(
    (first, due) => (first && first.at <= due.at ? first : due),
    undefined,
  )

/** A list of single events, sorted by time. */
export const createAgenda = () => {
  const entries: Due[] = []
  return {
    plan: (...more: readonly Due[]) => {
      entries.push(...more)
      entries.sort((one, other) => one.at - other.at)
    },
    next: (): Due | undefined => {
      const [first] = entries
      if (!first) return undefined
      const happen = () => {
        entries.shift()
        first.happen()
      }
      return { at: first.at, happen }
    },
  }
}

/** Makes all events happen that are due by `now`, in order. */
export const settle = ({ asOf }: Pick<Season, 'asOf'>, books: readonly Book[], now: number) => {
  for (;;) {
    const next = earliest(books.flatMap((book) => book.next() ?? []))
    if (!next || next.at > now) return
    asOf(next.at, next.happen)
  }
}

/** An occasion for the invented managers of a league to act. */
export interface Turn {
  readonly at: number
  readonly week: number
  readonly league: League
  /**
   * Teams of invented managers. For the weeks before the server's start, `setLineups` also gets
   * users' teams.
   */
  readonly teams: readonly LeagueTeam[]
  /**
   * Whether invented managers can change rules and veto trades. After the server's start they can't
   * if a user is the commissioner.
   */
  readonly canRule: boolean
  readonly random: Random
}
