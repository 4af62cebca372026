/*
 * Checks the words for both directions of fairness, including the limits: exactly 0.6 is still
 * "much less", while 0.61 is "extremely less".
 */
import { getFairnessLabel } from './fairnessLabel'

test.each([
  [-1, 'He is extremely more valuable to you'],
  [-0.6, 'He is much more valuable to you'],
  [-0.35, 'He is much more valuable to you'],
  [-0.2, 'He is a bit more valuable to you'],
  [0, 'Both teams get the same value'],
  [0.2, 'He is a bit less valuable to you'],
  [0.6, 'He is much less valuable to you'],
  [0.61, 'He is extremely less valuable to you'],
])('a fairness of %d reads "%s"', (value, label) =>
  expect(getFairnessLabel({ playerName: 'He', value })).toBe(label),
)
