import { MINUTE } from '@/util/durations'
import { twoDigits } from '@/util/numbers'
import { FULL_TIME, HALF, OVERTIME, type Play, type Side } from './plays'
import type { Game, GameState } from './types'

const QUARTER = HALF / 2

/**
 * A minute on the game clock takes almost three real ones, so that a game lasts about three hours.
 */
const HALF_LASTS = 84 * MINUTE
const HALFTIME_LASTS = 12 * MINUTE
const SECOND_HALF_AT = HALF_LASTS + HALFTIME_LASTS
const SECONDS_PER_MILLISECOND = HALF / HALF_LASTS

/** Home club first. */
export const clubsIn = ({ awayAbbreviation, homeAbbreviation }: Game) => [
  homeAbbreviation,
  awayAbbreviation,
]

/**
 * Seconds played on the game clock. `sinceKickoff` is in ms, which `gameBook.ts` adjusts to the
 * game's own speed.
 */
export const playedSeconds = (sinceKickoff: number): number => {
  const played =
    sinceKickoff < SECOND_HALF_AT
      ? Math.min(HALF, sinceKickoff * SECONDS_PER_MILLISECOND)
      : HALF + (sinceKickoff - SECOND_HALF_AT) * SECONDS_PER_MILLISECOND
  return Math.floor(played)
}

/** The reverse of `playedSeconds`: its `sinceKickoff` when the game clock reaches `second`. */
export const reachedAfter = (second: number): number =>
  second <= HALF
    ? second / SECONDS_PER_MILLISECOND
    : SECOND_HALF_AT + (second - HALF) / SECONDS_PER_MILLISECOND

const isHalftime = (sinceKickoff: number) =>
  sinceKickoff >= HALF_LASTS && sinceKickoff < SECOND_HALF_AT

const BEFORE_KICKOFF: GameState = {
  phase: 'PREGAME',
  quarter: 0,
  clock: '15:00',
  homeScore: 0,
  awayScore: 0,
  possession: null,
  situation: null,
}

export const lastSecond = (plays: readonly Play[]) => plays.at(-1)?.endsAt ?? FULL_TIME

export const playsSoFar = (plays: readonly Play[], sinceKickoff: number): readonly Play[] => {
  if (sinceKickoff < 0) return []
  const played = playedSeconds(sinceKickoff)
  return plays.filter(({ endsAt }) => endsAt <= played)
}

const scoreOf = (plays: readonly Play[], side: Side) =>
  plays.reduce((score, { points }) => score + points[side], 0)

export const stateOf = (plays: readonly Play[], sinceKickoff: number): GameState => {
  if (sinceKickoff < 0) return BEFORE_KICKOFF

  const seen = playsSoFar(plays, sinceKickoff)
  const end = lastSecond(plays)
  const played = Math.min(end, playedSeconds(sinceKickoff))
  const score = { homeScore: scoreOf(seen, 'home'), awayScore: scoreOf(seen, 'away') }
  const atRest = { clock: '00:00', possession: null, situation: null, ...score }
  if (played >= end) return { phase: 'FINAL', quarter: end > FULL_TIME ? 5 : 4, ...atRest }
  if (isHalftime(sinceKickoff)) return { phase: 'HALFTIME', quarter: 2, ...atRest }

  const quarter = Math.floor(played / QUARTER) + 1
  const quarterEnd = quarter > 4 ? FULL_TIME + OVERTIME : quarter * QUARTER
  const left = quarterEnd - played
  const next = plays[seen.length]
  return {
    phase: 'INGAME',
    quarter,
    clock: `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`,
    possession: next?.side ?? null,
    situation: next && next.down > 0 ? next : null,
    ...score,
  }
}

/** Share of the game that is left to play; 0 in overtime. */
export const shareLeft = ({ clock, phase, quarter }: GameState): number => {
  if (phase === 'PREGAME') return 1
  if (phase === 'FINAL' || quarter > 4) return 0
  const [minutes = 0, seconds = 0] = clock.split(':').map(Number)
  return ((4 - quarter) * QUARTER + minutes * 60 + seconds) / FULL_TIME
}

/** Where the ball is: "WRN 25" means 25 yards from the goal line of WRN. */
export const ballPlace = (
  game: Game,
  { possession, situation }: Pick<GameState, 'possession' | 'situation'>,
) => {
  if (!situation) return ''
  const isHomeBall = possession === 'home'
  const { yardsToGoal } = situation
  const isOnOwnSide = yardsToGoal > 50
  const side = isHomeBall === isOnOwnSide ? game.homeAbbreviation : game.awayAbbreviation
  return `${side} ${isOnOwnSide ? 100 - yardsToGoal : yardsToGoal}`
}
