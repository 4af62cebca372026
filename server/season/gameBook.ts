/*
 * Plays a whole game in advance from a seed and reveals only as much of it as the clock allows.
 * Each reader turns the current time into milliseconds since kickoff at the game's own pace, then
 * looks up the state, plays or statistics for that moment. Nothing is simulated before kickoff,
 * and repeated reads within the same second reuse the last result.
 */
import { rememberLast } from './collections'
import { lastSecond, playedSeconds, playsSoFar, reachedAfter, stateOf } from './games'
import { other, type Play, playGame, type Side } from './plays'
import { createRandom } from './random'
import { onTheField, type Squad } from './squads'
import { type CountedLines, createTally } from './tally'
import type { Game, GameState } from './types'

interface Opening {
  readonly seed: number
  readonly clock: () => number
  readonly squads: () => Readonly<Record<Side, Squad>>
}

/** A game as far as it has been played. */
export interface GameBook {
  readonly state: () => GameState
  readonly plays: () => readonly Play[]
  readonly onTheField: () => readonly string[]
  /** When the game clock reaches `second`, in epoch ms. */
  readonly momentOf: (second: number) => number
  /** Player id → statistics so far. With `since`, only players whose statistics have changed. */
  readonly lines: (since?: number) => ReadonlyMap<string, CountedLines>
}

const NOBODY: ReadonlyMap<string, CountedLines> = new Map()

export const openGameBook = (game: Game, { clock, seed, squads }: Opening): GameBook => {
  const { homeAbbreviation, kickoff, week } = game
  // Games with the same kickoff run at slightly different speeds.
  const pace = 1 + createRandom(seed, 'pace', week, homeAbbreviation).next() / 12
  // Rounded to full seconds, so that all replies within a second agree.
  const sinceKickoff = (moment: number) => Math.floor(((moment - kickoff) * pace) / 1000) * 1000

  const open = () => {
    const teams = squads()
    const plays = playGame(teams, createRandom(seed, 'game', week, homeAbbreviation))
    return {
      plays,
      teams,
      end: lastSecond(plays),
      linesAt: rememberLast(createTally(plays, teams)),
    }
  }
  // Set by the first read at or after kickoff. `squads` is called only then, so changes to a squad
  // count until that read and never alter a game that is under way.
  let opened: ReturnType<typeof open> | undefined
  const book = () => {
    opened ??= open()
    return opened
  }

  const stateAt = rememberLast((since: number) => stateOf(since < 0 ? [] : book().plays, since))
  const playsAt = rememberLast((since: number) =>
    since < 0 ? [] : playsSoFar(book().plays, since),
  )

  return {
    state: () => stateAt(sinceKickoff(clock())),
    plays: () => playsAt(sinceKickoff(clock())),
    onTheField: () => {
      const since = sinceKickoff(clock())
      if (stateAt(since).phase !== 'INGAME') return []
      const { plays, teams } = book()
      // Plays are in order of time, so the number of finished ones is the index of the one in
      // progress.
      const next = plays[playsAt(since).length]
      return next ? onTheField(teams[next.side], teams[other(next.side)], next) : []
    },
    // Dividing by the pace undoes `sinceKickoff`: at a pace of 1.05, the 84 minutes of a half pass
    // in 80 real ones.
    momentOf: (second) => Math.round(kickoff + reachedAfter(second) / pace),
    lines: (moment) => {
      const since = sinceKickoff(clock())
      if (since < 0) return NOBODY
      const { end, linesAt } = book()
      // Capped at the last play, so that reads after the end share one cached result.
      const all = linesAt(Math.min(end, playedSeconds(since)))
      // Without a moment, or with one before kickoff, the caller has seen nothing yet and gets all
      // lines.
      const before = moment === undefined ? -1 : sinceKickoff(moment)
      if (before < 0) return all
      const seen = playedSeconds(before)
      return new Map([...all].filter(([, { changedAt }]) => changedAt > seen))
    },
  }
}
