/*
 * Checks `comparePick` and `verdictOf` together, on drafts with a single pick. An expected result
 * holds the round of the pick, the average round and the verdict's title.
 */
import { getInitialDraftState } from '@/domain/draft/draftSlice'
import { comparePick } from './evaluatePick'
import { verdictOf } from './pickEvaluatorVerdicts'

/** A draft whose latest pick is a player that others take at pick `average`. */
const afterPick = (teams: number, pickNumber: number, average: string, pickedTeamId = '1') => ({
  ...getInitialDraftState(),
  draftResultsPickIds: [pickNumber],
  picks: {
    [pickNumber]: {
      pickedTeamId,
      pickNumber,
      playerId: 'a',
      round: Math.ceil(pickNumber / teams),
      teamId: pickedTeamId,
    },
  },
  players: {
    a: { playerId: 'a', researchStats: { season: { 2026: { averageDraftPosition: average } } } },
  },
  rounds: Array.from({ length: 15 }, (_, index) => index + 1),
  teamId: '1',
  teams: Object.fromEntries(
    Array.from({ length: teams }, (_, index) => [index + 1, { teamId: String(index + 1) }]),
  ),
})

// In the first case, pick 13 of 12 teams is in round 2, and 45.30 becomes 45, which is in round 4:
// two rounds early. The average is rounded before it is divided, so with 10 teams 10.60 counts as
// pick 11 in round 2, but 10.40 as pick 10 in round 1. With 4 teams, 156 would be round 39 and is
// cut to the last round, 15.
test.each([
  ['two rounds early', afterPick(12, 13, '45.30'), [2, 4, 'YOU SEE THE FUTURE']],
  ['a round early', afterPick(10, 10, '10.60'), [1, 2, 'NOT ON YOUR WATCH!']],
  ['a round late', afterPick(10, 11, '10.40'), [2, 1, 'DON’T MIND IF I DO']],
  ['two rounds late', afterPick(10, 35, '12.00'), [4, 2, 'MASTERMIND']],
  [
    'in round 14 whom others take after the last round',
    afterPick(4, 56, '156'),
    [14, 15, 'NOT ON YOUR WATCH!'],
  ],
  ['on time (there is none)', afterPick(20, 21, '39.00'), undefined],
  ['while the average is unknown (there is none)', afterPick(10, 35, '0.00'), undefined],
  ['by another team (there is none)', afterPick(10, 35, '12.00', '2'), undefined],
])('the verdict on a player taken %s', (_name, draftState, expected) => {
  // The season must match the key under which `afterPick` stores the average.
  const found = comparePick(draftState, '2026')
  const told = found && [
    found.currentDraftRound,
    found.averageDraftRound,
    verdictOf(found.compareDraftRoundValue).title,
  ]
  expect(told).toEqual(expected)
})
