/** @jest-environment node */
import { MINUTE } from '@/util/durations'
import { TRADER } from '../server/leagues/owners'
import { followSeason } from './support/followSeason'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const SEED = Number(process.env.SEED ?? 1)

test(
  `the same where players are kept, trades voted on and twenty teams play; SEED=${SEED} repeats it`,
  () => followSeason(TRADER, SEED),
  10 * MINUTE,
)
