import { DAY, MINUTE } from '@/util/durations'
import { remember } from './collections'
import { clubsIn } from './games'
import { createRandom } from './random'
import { isPlaying } from './squads'
import type { Game, Player, Position } from './types'

/** Somebody who was to play, until his club said otherwise. */
interface LateOut {
  readonly playerId: string
  /** When the club told. */
  readonly at: number
}

/** How many of a position a lineup can't do without; only they are worth a word. */
const REGULARS: Readonly<Partial<Record<Position, number>>> = { QB: 1, RB: 2, WR: 3, TE: 1 }

/** Per club and game. */
const CHANCE = 0.3

/** Clubs tell on the day of the game, from nine until half past eleven; in minutes. */
const MORNING = [9 * 60, 11.5 * 60] as const

const NOBODY: ReadonlySet<string> = new Set()

interface World {
  readonly seed: number
  readonly clock: () => number
  readonly playersOf: (club: string) => readonly Player[]
  readonly weekStartsAt: (week: number) => number
  /** The games of this week and of those before it go as everybody expects. */
  readonly calmUntil: number
}

/** Who is ruled out on the day of his game. */
export const createLateOuts = ({ calmUntil, clock, playersOf, seed, weekStartsAt }: World) => {
  const rivalsOf = ({ clubAbbreviation, position }: Player, week: number) =>
    playersOf(clubAbbreviation).filter(
      (other) => other.position === position && isPlaying(other, week),
    )

  const drawFor = ({ kickoff, week }: Game, club: string): LateOut[] => {
    const random = createRandom(seed, 'late out', week, club)
    if (!random.chance(CHANCE)) return []
    const regulars = playersOf(club).filter((player) => {
      const rivals = rivalsOf(player, week)
      const place = rivals.indexOf(player)
      return place >= 0 && place < (REGULARS[player.position] ?? 0) && rivals.length > 1
    })
    if (regulars.length === 0) return []
    const midnight = kickoff - ((kickoff - weekStartsAt(week)) % DAY)
    const at = midnight + random.integer(...MORNING) * MINUTE
    return [{ playerId: random.pick(regulars).id, at }]
  }

  /** Everybody who is out from each announcement on. */
  const inSteps = (outs: readonly LateOut[]) => {
    const sorted = outs.toSorted((one, other) => one.at - other.at)
    return sorted.map(({ at }, index) => ({
      at,
      out: new Set(sorted.slice(0, index + 1).map(({ playerId }) => playerId)),
    }))
  }
  const bookOf = remember((game: Game) => {
    const outs = game.week > calmUntil ? clubsIn(game).flatMap((club) => drawFor(game, club)) : []
    return { outs, steps: inSteps(outs) }
  })

  const outOf = (game: Game, at: number): ReadonlySet<string> =>
    bookOf(game).steps.findLast((step) => step.at <= at)?.out ?? NOBODY

  return {
    /** The ids of those whom the clubs have ruled out by then; the same set while nothing changes. */
    outOf,
    /** When his club has ruled the player out, if it has by then. */
    toldAt: (game: Game, playerId: string, at: number) =>
      outOf(game, at).has(playerId)
        ? bookOf(game).outs.find((out) => out.playerId === playerId)?.at
        : undefined,
    /** Rules somebody out now. False when it is too late, or his club has nobody else for his place. */
    ruleOut: (game: Game, player: Player): boolean => {
      const now = clock()
      const book = bookOf(game)
      const isReplaceable = rivalsOf(player, game.week).some(
        ({ id }) => id !== player.id && !book.outs.some(({ playerId }) => playerId === id),
      )
      if (now >= game.kickoff || !isReplaceable) return false
      book.outs.push({ playerId: player.id, at: now })
      book.steps = inSteps(book.outs)
      return true
    },
  }
}
