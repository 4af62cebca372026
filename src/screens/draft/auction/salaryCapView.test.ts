import { getDraftLogData, getOffersTableData } from './salaryCapView'

test('teams are sorted by their offer, and those with equal offers keep their order', () => {
  const teams = {
    1: { teamId: '1' },
    2: { currentOffer: 5, teamId: '2' },
    3: { teamId: '3' },
    4: { currentOffer: 9, teamId: '4' },
    5: { currentOffer: 5, teamId: '5' },
  }
  expect(getOffersTableData(teams).map(({ teamId }) => teamId)).toEqual(['4', '2', '5', '1', '3'])
})

test('the log compares each price with the average, in whole dollars, if there are both', () => {
  const costing = (playerId: string, averageDraftAuctionCost?: string) => ({
    playerId,
    researchStats: { season: { 2026: { averageDraftAuctionCost } } },
  })
  const log = getDraftLogData({
    draftResultsPickIds: [1, 2, 3],
    picks: {
      1: { pickedTeamId: '1', pickNumber: 1, playerId: 'a', round: 1, salary: 12, teamId: '2' },
      2: { pickedTeamId: '2', pickNumber: 2, playerId: 'b', round: 1, salary: 12, teamId: '1' },
      3: { pickedTeamId: '2', pickNumber: 3, playerId: 'c', round: 2, salary: 0, teamId: '1' },
    },
    players: { a: costing('a', '15.50'), b: costing('b'), c: costing('c', '4') },
    season: '2026',
    teams: { 1: { displayName: 'Ann', teamId: '1' }, 2: { name: 'Bravo', teamId: '2' } },
  })
  expect(log).toMatchObject([
    { average: '15.50', buyer: 'Ann', difference: 3, pickNumber: 1, salary: 12 },
    { average: '', buyer: 'Bravo', difference: undefined, pickNumber: 2, salary: 12 },
    { average: '4', buyer: 'Bravo', difference: undefined, pickNumber: 3, salary: 0 },
  ])
})
