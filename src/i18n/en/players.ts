/** Trades, waivers, finding players, and matchups. */
export const PLAYERS = {
  tradesScreen: {
    noTradesPending: 'No trades pending',
    noTradesDescription:
      "Improve weak spots by proposing a trade for another manager's player. A trade which will also benefit the other team will have a better chance of being approved.",
    proposeTrade: 'Propose Trade',
    reviewSuggestions: 'Review Suggestions',
    backToTrades: 'Back to Trades',
  },
  waiversScreen: {
    pending: 'Pending',
    waiverReport: 'Waiver Report',
    noWaiverClaims: 'No waiver claims',
    noWaiverClaimsDescription:
      'Visit the "add players" section to search for better starters and bench depth',
    learnAboutWaivers: 'Learn About Waivers',
    waiverPriority: 'Waiver Priority',
    nothingToReport: 'Nothing to Report',
    nothingToReportDescription:
      'Check back once waivers are processed for a full report on your claims',
  },
  addPlayersScreen: {
    mostAddedPlayers: 'Most added players',
    searchResults: 'Search Results',
    filterResults: 'Filter Results',
    noPlayersMatchSearch: 'No players match search',
    noPlayersMatchSearchSummary:
      'Try searching for the player’s first or last name to improve your chances.',
    noPlayersWatched: 'You are not currently watching any players',
    noPlayersWatchedSummary:
      'Track players of interest in one place. Add players to your watch list by tapping the flag icon in their profile.',
    noPlayersFoundFilter: 'No players found',
    noPlayersFoundFilterSummary:
      'Improve your chances of finding a player with less specific settings.',
    playerAdded: '{{name}} Added',
    playerDropped: '{{name}} Dropped',
    viewRoster: 'View Roster',
    removedFromWatchList: 'Removed from Watch List',
    addedToWatchList: 'Added to Watch List',
    errorUpdatingWatchList: 'Error updating Watch List',
  },
  playerFilter: {
    found: 'Players found: {{count}}',
    statTypes: { projectedStats: 'Projections', stats: 'Stats', researchStats: 'Trends' },
    statuses: {
      available: 'Available',
      all: 'All Players',
      watchlist: 'Watch List',
      rostered: 'Taken',
      free: 'Free Agents',
      waivers: 'On Waivers',
    },
    searchByName: 'Search by name',
    lastNWeeks: 'Last {{weeks}} Weeks',
    restOfSeason: 'Rest of Season',
  },
  matchupRecap: { ofWeek: 'The sections below cover Week {{week}} only.' },
  matchupScreen: { scoreboard: 'Scoreboard' },
  scoreboard: { minRemaining: 'Min. Remaining' },
} as const
