/** Finding, creating and running a league, and its feed. */
export const LEAGUES = {
  leagueFeedScreen: {
    postNewDiscussion: 'Post new discussion',
    posted: 'Posted',
    tooLong: 'Too long: {{length}} of {{longest}} characters',
    myFeed: 'My feed',
    feedTypes: {
      transactions: 'Transactions',
      lmChanges: 'League Changes',
      messages: 'Discussions',
      'lmChanges,messages,transactions': 'All',
    },
  },
  joinLeagueScreen: {
    draftType: 'Draft Type',
    draftDate: 'Draft Date',
    fanLeagues: 'Fan Leagues',
    receivedInvite: 'Received Invite',
    filters: 'Filters',
    leagueSize: 'League Size',
    draftFormat: 'Draft Format',
    standardFormatDescription:
      'Team managers take turns selecting players in a linear or snake draft order',
    salaryCapFormatDescription:
      'Team managers nominate and make offers on players using an allocated draft budget.',
    autoPickFormatDescription:
      "Teams are automatically drafted from QOR Razedod's rankings or a manager's pre-rankings",
    chooseDraftDate: 'Choose a Draft Date',
    chooseDraftTime: 'Choose Draft Time',
    getMyTeam: 'Get my team',
    viewNLeagues: 'View {{count}} Leagues',
    draftUrgency: { now: 'Draft Now', later: 'Draft Later' },
    joinLeague: 'Join League',
  },
  fanLeaguesScreen: {
    leagueSettings: 'League Settings',
    pprDescription:
      'PPR stands for points-per-reception. A reception is scored as a point in these leagues.',
    idpDescription:
      'IDP Leagues allow for individual defensive players (LB, DB, DL) to be used in the lineup.',
    keepersDescription:
      'In Keeper Leagues, each team manager can retain a set number of players annually.',
    waiverBudgetDescription:
      'Each team is given a seasonal budget to bid on waiver claims throughout the season.',
    multipleQuarterbacksDescription:
      'Each team roster has two or more starting quarterback spots, in the QB spot or as a Super Flex.',
    winnersLeaguesDescription:
      'To join a Winners League, you must win an QOR Razedod league. As a league winner, you are eligible.',
    readyToJoinDescription:
      'Show only leagues that can be joined instantly without applying to the league commissioner',
    readyToJoin: 'Ready to Join',
  },
  inviteFriendsScreen: {
    gotAnInvite: 'Got an invite?',
    instructions:
      'Enter the following information – usually sent from your Commissioner in an email.',
    leagueId: 'League ID',
    leaguePassword: 'League Password',
    hasDrafted: 'This league has already drafted, and all its teams are taken.',
    isFull: 'This league is full.',
    isGone: 'This league no longer exists.',
    joinAnother: 'Join Another League',
    invited: 'You’re invited to join a league.',
    invitedTo: 'You’re invited to join {{league}}.',
    seeInvitation: 'See Invitation',
    decline: 'Decline',
  },
  createLeagueScreen: {
    createLeagueHeading: 'Start a new football tradition with your friends',
    createLeagueSubheading:
      'You can customize 200+ scoring and league settings after creating your league',
    leagueName: 'League Name',
    leagueNameHelp: 'Max 20 characters, letters and numbers only.',
    leaguePassword: 'League Password',
    leaguePasswordHelp:
      'Max 20 characters, letters and numbers only. Will be shared with league mates.',
    notifyEventsText: 'Notify me of league events by email (trades, waivers, etc.)',
    createLeague: 'Create League',
  },
  leagueStandingsScreen: {
    vuzazadDraft: 'Razedod Draft',
    vuzazadDraftStatus: { auto: 'Autopick', live: 'Live Online', offline: 'Offline' },
    draftTimeNotSet: 'Commissioner has not set a draft time',
    setDraftTime: 'Set draft time and settings in Manage section',
    draftDateNotSet: 'Commissioner has not set a draft date',
    setDraftDate: 'Set draft date and settings in Manage section',
    offlineDraft: 'After you draft, the commissioner enters the teams',
    enterTeams: 'After you draft, enter the teams in Manage section',
    leagueIsFull: 'League is full',
    leagueIsGone: 'You’re no longer in {{name}}.',
    addToCalendar: 'Add to Calendar',
    fillYourLeague: 'Fill your league',
    helpFillYourLeague: 'Help fill your league',
    leagueSlotsFilled: '{{numTeams}} of {{maxTeams}} teams are filled',
    enoughToDraft: 'Enough to draft',
    draftNeeds: 'To draft, you need an even number of teams and at least {{count}}.',
    reduceTeamsDescription:
      'Ready to draft with the teams you have? Reduce the number of teams in the Manage section to draft now.',
    reduceTeamsNotQorLeagueDescription:
      'The commissioner can reduce the number of teams to draft now.',
    inviteFriends: 'Invite friends',
    openLeagueToQorFans: 'Open league to QOR fans',
    standingsTable: {
      standingsRankChange: 'Standings rank change shown',
      comparedWeeks: 'From week {{first}}-{{last}}',
      standingsTieBreaker: 'Standings Tie-Breaker',
      tiebreakers: {
        points_for: 'Points For',
        head_to_head: 'Head to Head Record',
        division_record: 'Division Record',
        points_against: 'Points Against',
      },
      matchupTieBreaker: 'Matchup Tie-Breaker',
    },
    congratulations: 'Congratulations',
    toTheLeagueChampion: 'To the {{season}} League Champion\n{{teamName}}',
    teams: 'Teams',
    leagueRules: 'League Rules',
    manageLeague: 'Manage League',
    hallOfFame: 'Hall of Fame',
    filterButtonValues: {
      divisions: 'Divisions',
      final: 'Final',
      overall: 'Overall',
      playoffs: 'Playoffs',
      standings: 'Standings',
    },
    playoffBrackets: { winnersBracket: 'Winners Bracket' },
  },
  leagueState: {
    offSeason: 'Off-Season',
    preSeason: 'Pre-season',
    playoffs: 'Playoffs',
    solstar: 'Solstar',
  },
  hallOfFameScreen: {
    hallOfFame: 'Hall of Fame',
    est: 'Est.',
    vuzazadSolstarChampions: 'Razedod Solstar Champions',
    mostTeamPoints: 'Most Team Points',
    mostPlayerPoints: 'Most Player Points',
    regularSeason: 'Regular Season',
    final: 'Final',
    allTime: 'All-Time',
    team: 'Team',
    record: 'Record',
    player: 'Player',
  },
} as const
