import type { Random } from '../season/random'
import type { Season } from '../season/types'
import type { League, LeagueTeam } from './types'

/** Something that happens when its time has come, also when nobody looks until later. */
export interface Due {
  readonly at: number
  readonly happen: () => void
}

/** Each names what it has to do next. */
export interface Book {
  readonly next: () => Due | undefined
}

/** Of two that are due at the same moment, the one that stands first. */
export const earliest = (dues: readonly Due[]): Due | undefined =>
  dues.reduce<Due | undefined>(
    (first, due) => (first && first.at <= due.at ? first : due),
    undefined,
  )

/** A book of single things to do, the earliest first. */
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

/** Lets everything happen in the order in which its time came. */
export const settle = ({ asOf }: Pick<Season, 'asOf'>, books: readonly Book[], now: number) => {
  for (;;) {
    const next = earliest(books.flatMap((book) => book.next() ?? []))
    if (!next || next.at > now) return
    asOf(next.at, next.happen)
  }
}

/** The moment at which managers of a league do something of their own accord. */
export interface Turn {
  readonly at: number
  readonly week: number
  readonly league: League
  /** Theirs, never that of somebody who plays. */
  readonly teams: readonly LeagueTeam[]
  /** Nobody changes the rules or stops a trade for a commissioner who plays. */
  readonly canRule: boolean
  readonly random: Random
}
