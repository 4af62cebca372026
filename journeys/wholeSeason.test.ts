/** @jest-environment node */
import { MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { followSeason } from './support/followSeason'

const SEED = Number(process.env.SEED ?? 1)

test(
  `an app that stays open all season always agrees with the league; SEED=${SEED} repeats it`,
  () => followSeason(MAIN_USER, SEED),
  30 * MINUTE,
)
