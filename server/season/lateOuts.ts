import { DAY, MINUTE } from '@/util/durations'
import { remember } from './collections'
import { clubsIn } from './games'
import { createRandom } from './random'
import { isPlaying } from './squads'
import type { Game, Player, Position } from './types'

/** A player whom the club rules out of a game. */
interface LateOut {
  readonly playerId: string
  /** Time of the club's announcement. */
  readonly at: number
}

/** Position → how many players regularly start there. Only these are ruled out by chance. */
const REGULARS: Readonly<Partial<Record<Position, number>>> = { QB: 1, RB: 2, WR: 3, TE: 1 }

/** Chance that a club rules out a player on the day of a game. */
const CHANCE = 0.3

/** Clubs rule players out between 9:00 and 11:30 on the game's day; in minutes after midnight. */
const MORNING = [9 * 60, 11.5 * 60] as const

const NOBODY: ReadonlySet<string> = new Set()

interface World {
  readonly seed: number
  readonly clock: () => number
  readonly playersOf: (club: string) => readonly Player[]
  readonly weekStartsAt: (week: number) => number
  /** Up to this week nobody is ruled out, except by `ruleOut`. */
  readonly calmUntil: number
}

/** Decides who is ruled out on the day of the game; `ruleOut` adds others. */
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

  /** Each announcement's time, with all players who are out from then on. */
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
    /**
     * Ids of the players who are ruled out at that time. Returns the same set until another player
     * is out.
     */
    outOf,
    /** When the player was ruled out; undefined if that hasn't happened by `at`. */
    toldAt: (game: Game, playerId: string, at: number) =>
      outOf(game, at).has(playerId)
        ? bookOf(game).outs.find((out) => out.playerId === playerId)?.at
        : undefined,
    /**
     * Rules a player out now. Returns false if the game has begun or the club has no replacement.
     */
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
