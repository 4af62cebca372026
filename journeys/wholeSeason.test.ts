/** @jest-environment node */
import { MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { followSeason } from './support/followSeason'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const SEED = Number(process.env.SEED ?? 1)

test(
  `an app that stays open all season says what the league says; SEED=${SEED} repeats it`,
  () => followSeason(MAIN_USER, SEED),
  10 * MINUTE,
)
