/** The premium tools. */
export const VELORA = {
  velora: {
    tabs: { Waivers: 'Waivers', Trades: 'Trades', Lineup: 'Lineup' },
    dominateYourLeague: 'Dominate your league! Try out Adaptive Rank in Mock Drafts',
    mockDraft: 'Mock Draft',
    tradeMachine: 'Trade Machine',
    nobodyToSuggest: 'No suggestions this week',
    afterDraft: 'Suggestions start after your draft.',
    seePlayers: 'See players',
    bestAvailable: 'Best Available',
    bestAvailableSection: {
      description:
        'Review waiver recommendations specific to your roster this week. Or explore filtering by:',
      nothing: 'No suggestions for your team right now.',
    },
    seeAll: 'See All',
    notLoaded: {
      backups: 'Couldn’t load backups',
      players: 'Error fetching player data',
      team: 'Couldn’t load your team',
    },
    tradeMachineSection: {
      // Texts for no injured player whom a suggested trade could replace, for one, and for several.
      tradesText: [
        'Go beyond waivers. Improve crucial roster holes and turn your season around.',
        'We’ve identified a hole in your roster and found possible trades to fix it.',
        'We’ve identified several holes in your roster and found possible trades to fix it.',
      ],
      reviewTradeSuggestions: 'Review Trade suggestions',
    },
    lineupAssistant: 'Lineup Assistant',
    lineupAssistantSection: {
      setLineupMethod: 'Set Lineup Method:',
      reorderMyBackups: 'Reorder my backups',
    },
    dashboard: {
      adaptiveRank: 'Adaptive Rank',
      adaptiveRankPurpose: 'Drafting is all about knowing which players to pick, and when!',
      adaptiveRankDescription:
        'Your personalized Adaptive Ranks are recalculated after EVERY pick so you always have up-to-date, relevant recommendations.',
      optionsEvaluated: '2,456 options evaluated',
      tryRestOfSeason: 'Try filtering by Rest of Season!',
      restOfSeasonLists: 'See custom lists of players projected to outscore your guys this season.',
      findStarter: 'Find a starter',
      addBenchDepth: 'Add bench depth',
      getMoreWins: 'Get more wins',
      noTeam: {
        title: 'Get advice for your team',
        description: 'Join or create a league, and these tools will help you win it.',
        waivers: 'Find available players who would help your team, and see who to drop for them.',
        trades: 'Find trades that help both teams, and see what each side gains.',
        lineup:
          'Line up backups for inactive starters, or let us start your best lineup every week.',
      },
    },
    lynrixSettings: {
      toolSettings: 'Tool Settings',
      backups: 'Backups',
      noBackups: 'Your bench is empty.',
      manual: {
        title: 'Manual',
        subtitle: 'No Assistance',
        description: 'You make all roster moves.',
      },
      autoSwapInactives: {
        title: 'Auto-Swap Inactives',
        subtitle: 'Some Assistance',
        description: "Don't get burned by last minute scratches. Rank backups yourself.",
      },
      autoOptimizeLineup: {
        title: 'Auto-Optimize Lineup',
        subtitle: 'Full Assistance',
        description: 'Too busy? Let us start the best lineup for you.',
      },
      autoOptimizeWarning: {
        title: 'Lose sorting of your backups?',
        description:
          'You will no longer be able to control the backups placed into your starting lineup.',
        confirm: 'Yes, turn on Auto-Optimize',
        cancel: 'Cancel',
      },
    },
    claimix: {
      bestAvailable: 'Best Available',
      lineup: 'Lineup',
      starterPoints: 'Starter Points',
      projectedPoints: 'Projected Points',
      nobody: 'No suggestions here. Try a different time frame, position or sort order.',
      sortOptions: {
        teamWins: { title: 'Team Wins', description: 'Change in wins projected for your team' },
        starterPoints: {
          title: 'Starter Points',
          description: 'Change in projected points for starting lineup',
        },
        benchPoints: {
          title: 'Bench Points',
          description: 'Change in projected points for your bench',
        },
      },
      loadingMessages: [
        'Customizing your list of top players...',
        'Digging for that next hidden gem...',
        'Finding more value for your bench in less time...',
      ],
      statuses: { allAvailable: 'All Available', freeAgents: 'Free Agents', waivers: 'Waivers' },
    },
    learnMoreContent: {
      BEST_AVAILABLE: [
        {
          HEADER: 'Starter Points',
          BODY: [
            'Players projected to score more than your current starters. Find streamers this, or upcoming weeks.',
          ],
        },
        {
          HEADER: 'Bench Points',
          BODY: [
            'Players projected to score more than your current bench guys.',
            'Add depth to prepare for bye weeks and injuries.',
          ],
        },
        {
          HEADER: 'Team Wins',
          BODY: ['We simulate your matchups and show if a player gets you more wins.'],
        },
        {
          HEADER: 'Rest of Season',
          BODY: [
            "Instead of filtering by this week, Rest of Season adds up a player's point totals for the remaining games.",
          ],
        },
      ],
      LINEUP_ASSISTANT: [
        {
          HEADER: 'Manual',
          BODY: [
            'You are in complete control of your starting lineup. The assistant will not make any moves for you.',
          ],
        },
        {
          HEADER: 'Auto-Swap Inactives',
          BODY: [
            'Swap Inactives changes your bench into a list of backups you can re-order. Choose which guys should be swapped in first.',
          ],
        },
        {
          HEADER: 'Auto-Optimize Lineup',
          BODY: ['Auto Optimize starts your highest projected lineup automatically.'],
        },
        {
          HEADER: 'Backups',
          BODY: [
            'Your bench becomes a list of backups which you reorder. You choose who’s the next man up.',
          ],
        },
      ],
      ADAPTIVE_RANK: [
        {
          HEADER: 'Adaptive Draft Ranking',
          BODY: [
            'Adaptive Rank (AR) is a constantly updating rank that ranks players specifically for your team.',
            'It takes into account the players you have drafted, how many top remaining players are left at each position, which position have depth and you can wait to select to make sure that with each pick you are drafting the best player at that pick. ',
          ],
        },
      ],
    },
    tradeMachineScreen: {
      header: 'Trade\nMachine',
      recommendedTrades: '{{tradeCount}} trades recommended',
      recommendations: 'Recommendations',
      restOfSeasonPointDifference:
        'See the Rest of Season point difference a player would make for each team.',
      notifyOfNewTrades: 'Notify me of new trades',
      allHidden:
        'You’ve hidden every trade. Any that still help both teams will be back next week.',
      noneFound: 'No trades would help both teams right now.',
      noLeague: 'Open one of your leagues to see trades for your team.',
      notLoaded: 'An error occurred',
      seeLeagues: 'See my leagues',
      tryAgain: 'Try again',
      // `potentialTradeFoundCount` follows on the same line.
      tradeEvaluatedCount: '{{count}} trades evaluated. ',
      potentialTradeFoundCount: '{{count}} potential trades found.',
      analyzeOrDismiss: 'Analyze or dismiss',
      analyzeOrDismissDescription:
        "See how biased a trade is. Where does it help and how did we get those points? Don't like it? Tap the x to clear it out.",
    },
  },
} as const
