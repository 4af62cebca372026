/** @jest-environment node */
import { MINUTE } from '@/util/durations'
import { TRADER } from '../server/leagues/owners'
import { followSeason } from './support/followSeason'

const SEED = Number(process.env.SEED ?? 1)

test(
  `an app that stays open all season agrees with a keeper league of twenty teams and trade votes; SEED=${SEED} repeats it`,
  () => followSeason(TRADER, SEED),
  30 * MINUTE,
)
