/** @jest-environment node */
import { MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { followSeason } from './support/followSeason'

const SEED = Number(process.env.SEED ?? 1)

// Half an hour replaces Jest's default limit of five seconds, which is too short for a season.
test(
  `from week 7 to the season’s end, an open app follows the changes in the user’s leagues; SEED=${SEED} repeats it`,
  () => followSeason(MAIN_USER, SEED),
  30 * MINUTE,
)
