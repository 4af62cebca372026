/** @jest-environment node */
import { MINUTE } from '@/util/durations'
import { TRADER } from '../server/leagues/owners'
import { followSeason } from './support/followSeason'

const SEED = Number(process.env.SEED ?? 1)

// A season takes far longer than Jest's default limit of five seconds, so the test sets its own of
// half an hour.
test(
  `from week 7 on, an open app follows the changes in a keeper league, one with trade votes and one of twenty teams; SEED=${SEED} repeats it`,
  () => followSeason(TRADER, SEED),
  30 * MINUTE,
)
