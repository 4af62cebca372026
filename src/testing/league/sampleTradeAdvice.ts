/**
 * Turns pairs of player IDs into a reply that suggests trades between teams 1 and 2. The pair
 * `12`, `11` becomes `12-for-11`, with `person-12` coming from team 2 and `person-11` from team 1.
 */
type Pair = readonly [theirs: string, ours: string]

const resource = ([theirs, ours]: Pair) => ({
  id: `${theirs}-for-${ours}`,
  type: 'league-recommended-trades',
  attributes: {
    fairness: -35,
    rating: 4.5,
    traderDeltaStartingPts: 2.5,
    tradeeDeltaStartingPts: 0,
  },
  relationships: {
    tradeePlayers: { data: [{ id: `person-${theirs}` }] },
    tradeeTeam: { data: { id: '2' } },
    traderPlayers: { data: [{ id: `person-${ours}` }] },
    traderTeam: { data: { id: '1' } },
  },
})

/** Velora’s suggested trades. In each pair, team 1 gets the first player for the second. */
export const suggest = (...pairs: readonly Pair[]) => ({
  data: pairs.map(resource),
  meta: { gameTradeStatistics: { numRecommendedTrades: 12345 }, numEvaluatedTrades: 1234 },
})
