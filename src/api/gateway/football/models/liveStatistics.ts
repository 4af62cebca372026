/*
 * Describes a game in three views, namely its drives and plays, the totals of players and clubs,
 * and a timeline of events. The member lists below are plain text, spliced into the records when
 * the module loads. A player's full record takes all the statistic groups at once, while a
 * timeline event takes one group, so both views keep the same member names. Event records start
 * with `type`, and `GameTimelineEvent` lists the possible ones by name. A new kind of event
 * therefore needs both its own record and an entry in that list.
 */
import { defineModel } from '../../defineModel'
import { PHASE, QUARTER } from './liveSummaries'
import { shared } from './shared'

/**
 * Serves both `Drive` and the timeline's `DrivePublished`, which puts `type` in front, so its text
 * starts "type sequence teamId startedClock". The text must stay a list of words parted by white
 * space, as it is joined to others unchanged. Only `startedTime` and `endedTime` are marked as
 * times; the clock members are not. A drive doesn't contain its plays, because `DriveChart` holds
 * drives and plays as two separate lists.
 */
const DRIVE = `sequence teamId startedClock startedDescription startedPlayId
  startedPlaySequenceNumber startedQuarter startedTime:time startedYardLine endedClock
  endedDescription endedPlayId endedPlaySequenceNumber endedQuarter endedTime:time endedWithScore
  endedYardLine firstDowns inside20 plays timeOfPossession totalEndedWithScore yardsGained
  yardsGainedByPenalty yardsGainedNet`

/**
 * Serves both `Play` and `PlayPublished`. It names `PlayType`, `ScoringPlayType` and `PlayStat`
 * only as text, so those records have to be defined in the model that splices it in. `PlayType` is
 * used three times, for this play, the next one and the special teams play. `ScoringPlayType`
 * includes PAT and PAT2, which the score type of a `ScoringSummary` doesn't, so the two lists
 * aren't interchangeable.
 */
const PLAY = `playId clockTime down driveNetYards drivePlayCount driveSequence
  driveTimeOfPossession nextPlayType:PlayType nextPlayIsGoalToGo prePlayByPlay playDeleted
  playDescription playDescriptionWithJerseyNumbers? playEndTime:time playIsEndOfQuarter
  playIsGoalToGo playScored playSequenceNumber playStartTime:time playType:PlayType quarter
  scoringPlayType:ScoringPlayType scoringTeamId specialTeamsPlayType:PlayType yardLine yardsGained
  yardsRemaining stats:[PlayStat]`

/**
 * Ends the timeline's player events, where `personId` comes separately near the start. `PlayStat`
 * and `PlayerStatisticsPlayer` write out the same three members themselves, so a change here
 * doesn't reach them.
 */
const PLAYER = 'vextPlayerId vextPlayerName vextPlayerJerseyNumber'
/**
 * Serves a player's full record and `PlayerDefensiveStatsPublished`. The club records don't use
 * it: they list four of these names, for recovered fumbles, interceptions, sacks and safeties, and
 * add `defensiveTouchdowns`, which players don't have here. Miscellaneous and special teams
 * tackles have their own members beside `defensiveTackles`, so a reader has to choose which of
 * them it wants.
 */
const DEFENCE = `defensiveFumblesForced defensiveFumblesRecovered defensiveInterceptions
  defensiveMiscellaneousFumblesForced defensiveMiscellaneousFumblesRecovered
  defensiveMiscellaneousTackles defensiveMiscellaneousTacklesAssists defensivePassesDefended
  defensiveQuarterbackHits defensiveSacks defensiveSackYards defensiveSafeties
  defensiveSpecialTeamsFumblesForced defensiveSpecialTeamsFumblesRecovered
  defensiveSpecialTeamsTackles defensiveSpecialTeamsTacklesAssists defensiveSpecialTeamsBlocks
  defensiveTackles defensiveTacklesAssists defensiveTacklesCombined defensiveTacklesForLoss
  defensiveTacklesForLossYards`
/**
 * Names for players only. Clubs have `extraPointKickAttempts`, `extraPointKickBlocked` and
 * `extraPointKickMade`, and no member for missed kicks, so code that shows both has to map the
 * names.
 */
const EXTRA_POINTS = 'extraPointsAttempted extraPointsMade extraPointsMissed extraPointsBlocked'
/**
 * The attempts are spelled differently in each view: `fieldGoalsAttempted` for a player,
 * `fieldGoalsAttempts` in `TeamStatisticsTeam` and `fieldGoalAttempts` in
 * `TeamFieldGoalStatsPublished`. Take the name from the record at hand, not from a similar one.
 */
const FIELD_GOALS = `fieldGoalsAttempted fieldGoalsAverageLength fieldGoalsBlocked
  fieldGoalsLongestMade fieldGoalsMade fieldGoalsMissed fieldGoalsTotalYards`
/**
 * Recoveries come in two sets of three, for the player's own side and for the opponent, each with
 * a count, touchdowns and yards. The bare `fumbles` is a member of its own beside them. Of these
 * names `TeamStatisticsTeam` has only `fumblesLost`; it counts the rest as `fumblesMade` and
 * `fumblesReturnedTouchdowns`.
 */
const FUMBLES = `fumbles fumblesForced fumblesLost fumblesRecoveredInEndZoneForTouchdown
  fumblesOpponentRecoveries fumblesOpponentRecoveryTouchdowns fumblesOpponentRecoveryYards
  fumblesOutOfBounds fumblesOwnRecoveries fumblesOwnRecoveryTouchdowns fumblesOwnRecoveryYards`
/**
 * The prefix matters once the groups are flattened into `PlayerStatisticsPlayer`. That record has
 * `interceptions` from here, `defensiveInterceptions` from the defence group and
 * `passingInterceptions` from its own text, three separate members that a shorter name would
 * confuse.
 */
const INTERCEPTIONS = `interceptions interceptionsLong interceptionsLongestTouchdown
  interceptionsTouchdowns interceptionsYards`
/**
 * `kickoffsReturnYards` belongs to this group, while `kickReturnsYards` is in the next one, and a
 * player's full record holds both. Clubs share only `kickoffsTouchbacks` with this list; their
 * other kickoff members have different names, such as `kickoffsInEndZone` for `kickoffsToEndZone`
 * here.
 */
const KICKOFFS = `kickoffs kickoffsInside20 kickoffsOutOfBounds kickoffsReturnYards
  kickoffsToEndZone kickoffsTouchbacks kickoffsYards`
/**
 * Has the same seven members as the punt returns, with another prefix, so a change to one group
 * usually concerns the other as well. The longest return is `kickReturnsLongest`, whereas
 * interceptions and receptions end that name in `Long`. The average arrives as a member of its own
 * beside the count and the yards, and nothing here computes it.
 */
const KICK_RETURNS = `kickReturns kickReturnsFairCatches kickReturnsLongest
  kickReturnsLongestTouchdown kickReturnsTouchdowns kickReturnsYards kickReturnsYardsAverage`
/**
 * The gross and the net average are two members, and the club records use the same two names. The
 * count differs: it is `punts` for a player and `puntsAttempts` for a club.
 */
const PUNTS = `punts puntsBlocked puntsInside20 puntsLongest puntsReturnYards puntsTouchbacks
  puntsYards puntsYardsAverageGross puntsYardsAverageNet`
/**
 * Kept apart from the punts because the timeline sends them in different events:
 * `PlayerPuntReturnStatsPublished` takes this group and `PlayerPuntingStatsPublished` the other.
 * In a player's full record they stand side by side. `puntReturnsYards` is from this group,
 * `puntsReturnYards` from the punts.
 */
const PUNT_RETURNS = `puntReturns puntReturnsFairCatches puntReturnsLongest
  puntReturnsLongestTouchdown puntReturnsTouchdowns puntReturnsYards puntReturnsYardsAverage`
/**
 * The club records have no reception members, so this group exists for players only. Passing and
 * rushing have no such constant: their members are written out in both the player's full record
 * and the timeline event, in a different order, and a change has to be made in both places.
 */
const RECEPTIONS = `receptions receptionsAverage receptionsLong receptionsLongestTouchdown
  receptionsPassTarget receptionsTouchdowns receptionsYards receptionsYardsAfterCatch`
/**
 * Four pairs of attempts and successes: defensive, passing, reception and rushing. Clubs use the
 * longer prefix `twoPointConversions`, have pairs only for passing and rushing, and have a single
 * `twoPointConversionsDefensiveReturns` for the defence.
 */
const TWO_POINTS = `twoPointDefensiveAttempts twoPointDefensiveSuccesses twoPointPassingAttempts
  twoPointPassingSuccesses twoPointReceptionAttempts twoPointReceptionSuccesses
  twoPointRushingAttempts twoPointRushingSuccesses`

/** One game: its plays, and the statistics of its players and clubs. */
export const liveStatistics = defineModel(
  {
    DriveChart: 'gameId offset drives:[Drive] plays:[Play] scoringSummaries:[ScoringSummary]',
    Drive: DRIVE,
    Play: PLAY,
    PlayStat: `playStatId vextPlayerId vextPlayerName vextPlayerJerseyNumber personId statType
      teamId yards`,
    ScoringSummary: `sequence awayScore clockTime homeScore patPlayId playDescription quarter
      scoreType:ScoringSummaryScoreType scoringPlayId scoringTeamId`,
    PlayType: `= COMMENT END_GAME END_QUARTER FAIR_CATCH_KICK FIELD_GOAL FREE_KICK GAME_START
      KICK_OFF PASS PAT2 PENALTY PLAY_FROM_SCRIMMAGE PUNT RUSH SACK TIMEOUT XP_KICK UNSPECIFIED`,
    ScoringPlayType: '= FIELD_GOAL PAT PAT2 SAFETY TOUCHDOWN UNSPECIFIED',
    ScoringSummaryScoreType: '= FIELD_GOAL SAFETY TOUCHDOWN UNSPECIFIED',

    PlayerStatistics: 'gameId offset awayTeam:PlayerStatisticsTeam homeTeam:PlayerStatisticsTeam',
    PlayerStatisticsTeam: 'teamId players:[PlayerStatisticsPlayer]',
    PlayerStatisticsPlayer: `vextPlayerId vextPlayerJerseyNumber vextPlayerName personId ${DEFENCE}
      ${EXTRA_POINTS} ${FIELD_GOALS} ${FUMBLES} ${INTERCEPTIONS} ${KICKOFFS} ${KICK_RETURNS}
      passingAttempts passingCompletions passingCompletionPercent passingInterceptions passingLong
      passingLongestTouchdownPass passingRating passingSackYardsLost passingTimesSacked
      passingTouchdowns passingYards passingYardsAverage passingYardsPerAttempt ${PUNTS}
      ${PUNT_RETURNS} ${RECEPTIONS} rushingAttempts rushingAverage rushingLong
      rushingLongestTouchdown rushingTouchdowns rushingYards ${TWO_POINTS}`,

    TeamStatistics: 'gameId offset awayTeam:TeamStatisticsTeam homeTeam:TeamStatisticsTeam',
    TeamStatisticsTeam: `teamId defensiveFumblesRecovered defensiveInterceptions defensiveSacks
      defensiveSafeties defensiveTouchdowns extraPointKickAttempts extraPointKickBlocked
      extraPointKickMade fieldGoalsAttempts fieldGoalsBlocked fieldGoalsMade firstDownsPassing
      firstDownsPenalty firstDownsRushing firstDownsTotal fourthDownAttempts fourthDownConversions
      fumblesLost fumblesMade fumblesReturnedTouchdowns goalToGoAttempts goalToGoSuccesses
      interceptionsMade interceptionsReturned interceptionsReturnedTouchdowns
      interceptionsReturnedYards kickoffsInEndZone kickoffsMade kickoffsReturned
      kickoffsReturnedTouchdowns kickoffsReturnedYards kickoffsTouchbacks passingAttempts
      passingCompletions passingCompletionPercent passingInterceptions passingSacks
      passingSackYardsLost passingTouchdowns passingYards passingYardsAverage passingYardsPerAttempt
      penaltiesMade penaltiesYards puntsAttempts puntsBlocked puntsReturned puntsReturnedTouchdowns
      puntsReturnedYards puntsTouchbacks puntsYards puntsYardsAverageGross puntsYardsAverageNet
      brivioAttempts brivioSuccesses rushingPlays rushingTacklesForLoss rushingTacklesForLossYards
      rushingTouchdowns rushingYards rushingYardsAverage safetiesOnePoint safetiesTwoPoint scoreQ1
      scoreQ2 scoreQ3 scoreQ4 scoreOT scoreTotal thirdDownAttempts thirdDownConversions
      timeOfPossession timeoutsRemaining timeoutsUsed totalPlays totalYards touchdownsAllOther
      turnovers twoPointConversionsDefensiveReturns twoPointConversionsPassingAttempts
      twoPointConversionsPassingSuccesses twoPointConversionsRushingAttempts
      twoPointConversionsRushingSuccesses`,

    GameTimelineCollection: 'data:[GameTimeline] pagination:PageToken',
    GameTimeline: 'gameId offset events:[GameTimelineEvent]',
    GameTimelineEvent: `: AttendancePublished CoinTossPublished DrivePublished GameProgressPublished
      PlayPublished PlayerDefensiveStatsPublished PlayerExtraPointStatsPublished
      PlayerFieldGoalStatsPublished PlayerFumbleStatsPublished PlayerInjuryPublished
      PlayerInterceptionStatsPublished PlayerKickReturnStatsPublished PlayerKickoffStatsPublished
      PlayerPassingStatsPublished PlayerPuntReturnStatsPublished PlayerPuntingStatsPublished
      PlayerReceptionStatsPublished PlayerRushingStatsPublished PlayerTwoPointStatsPublished
      ScoringSummaryPublished TeamDefensiveStatsPublished TeamDownEfficiencyStatsPublished
      TeamExtraPointStatsPublished TeamFieldGoalStatsPublished TeamFirstDownStatsPublished
      TeamFumbleStatsPublished TeamGoalToGoStatsPublished TeamInterceptionStatsPublished
      TeamKickoffStatsPublished TeamMiscStatsPublished TeamPassingStatsPublished
      TeamPenaltyStatsPublished TeamPossessionStatsPublished TeamPuntingStatsPublished
      TeamBrivioStatsPublished TeamRushingStatsPublished TeamSafetyStatsPublished TeamScorePublished
      TeamTimeoutsPublished TeamTotalsStatsPublished TeamTurnoverStatsPublished
      TeamTwoPointConversionStatsPublished WeatherPublished`,

    AttendancePublished: 'type attendance',
    WeatherPublished: 'type weather',
    CoinTossPublished: 'type beforeQuarter loserChoice loserTeamId winnerChoice winnerTeamId',
    DrivePublished: `type ${DRIVE}`,
    PlayPublished: `type ${PLAY}`,
    GameProgressPublished: `type awayTeamId clock distance down homeTeamId isBrivio phase=${PHASE}
      quarter=${QUARTER} startTime:time teamInPossession yardLine`,
    ScoringSummaryPublished: `type awayScore clockTime homeScore patPlayId playDescription quarter
      scoreType:ScoringSummaryScoreType scoringPlayId scoringTeamId sequence`,
    PlayerInjuryPublished: `type playId personId
      returnStatus=PROBABLE|QUESTIONABLE|DOUBTFUL|OUT|UNSPECIFIED teamId ${PLAYER}`,
    PlayerDefensiveStatsPublished: `type personId ${DEFENCE} ${PLAYER}`,
    PlayerExtraPointStatsPublished: `type personId ${EXTRA_POINTS} ${PLAYER}`,
    PlayerFieldGoalStatsPublished: `type personId ${FIELD_GOALS} ${PLAYER}`,
    PlayerFumbleStatsPublished: `type personId ${FUMBLES} ${PLAYER}`,
    PlayerInterceptionStatsPublished: `type personId ${INTERCEPTIONS} ${PLAYER}`,
    PlayerKickReturnStatsPublished: `type personId ${KICK_RETURNS} ${PLAYER}`,
    PlayerKickoffStatsPublished: `type personId ${KICKOFFS} ${PLAYER}`,
    PlayerPassingStatsPublished: `type personId passingAttempts passingCompletions
      passingCompletionPercent passingYards passingYardsAverage passingYardsPerAttempt
      passingTimesSacked passingSackYardsLost passingTouchdowns passingLong passingInterceptions
      passingRating passingLongestTouchdownPass ${PLAYER}`,
    PlayerPuntReturnStatsPublished: `type personId ${PUNT_RETURNS} ${PLAYER}`,
    PlayerPuntingStatsPublished: `type personId ${PUNTS} ${PLAYER}`,
    PlayerReceptionStatsPublished: `type personId ${RECEPTIONS} ${PLAYER}`,
    PlayerRushingStatsPublished: `type personId rushingAttempts rushingYards rushingAverage
      rushingLong rushingTouchdowns rushingLongestTouchdown ${PLAYER}`,
    PlayerTwoPointStatsPublished: `type personId ${TWO_POINTS} ${PLAYER}`,
    TeamDefensiveStatsPublished: `type teamId defensiveFumblesRecovered defensiveInterceptions
      defensiveSacks defensiveSafeties defensiveTouchdowns`,
    TeamDownEfficiencyStatsPublished: `type teamId fourthDownAttempts fourthDownConversions
      thirdDownAttempts thirdDownConversions`,
    TeamExtraPointStatsPublished: `type teamId extraPointKickAttempts extraPointKickBlocked
      extraPointKickMade`,
    TeamFieldGoalStatsPublished: 'type teamId fieldGoalAttempts fieldGoalBlocked fieldGoalMade',
    TeamFirstDownStatsPublished: `type teamId firstDownsPassing firstDownsPenalty firstDownsRushing
      firstDownsTotal`,
    TeamFumbleStatsPublished: 'type teamId fumblesLost fumblesMade fumblesReturnedTouchdowns',
    TeamGoalToGoStatsPublished: 'type teamId goalToGoAttempts goalToGoSuccesses',
    TeamInterceptionStatsPublished: `type teamId interceptionsMade interceptionsReturned
      interceptionsReturnedTouchdowns interceptionsReturnedYards`,
    TeamKickoffStatsPublished: `type teamId kickoffsInEndZone kickoffsMade kickoffsReturned
      kickoffsReturnedTouchdowns kickoffsReturnedYards kickoffsTouchbacks`,
    TeamMiscStatsPublished: 'type teamId touchdownsAllOther',
    TeamPassingStatsPublished: `type teamId passingAttempts passingCompletions
      passingCompletionPercent passingInterceptions passingSacks passingSackYardsLost
      passingTouchdowns passingYards passingYardsAverage passingYardsPerAttempt`,
    TeamPenaltyStatsPublished: 'type teamId penaltiesMade penaltiesYards',
    TeamPossessionStatsPublished: 'type teamId timeOfPossession',
    TeamPuntingStatsPublished: `type teamId puntsAttempts puntsBlocked puntsReturned
      puntsReturnedTouchdowns puntsReturnedYards puntsTouchbacks puntsYards puntsYardsAverageGross
      puntsYardsAverageNet`,
    TeamBrivioStatsPublished: 'type teamId brivioAttempts brivioSuccesses',
    TeamRushingStatsPublished: `type teamId rushingPlays rushingTacklesForLoss
      rushingTacklesForLossYards rushingTouchdowns rushingYards rushingYardsAverage`,
    TeamSafetyStatsPublished: 'type teamId safetiesOnePoint safetiesTwoPoint',
    TeamScorePublished: 'type teamId scoreQ1 scoreQ2 scoreQ3 scoreQ4 scoreOT scoreTotal',
    TeamTimeoutsPublished: 'type teamId timeoutsRemaining timeoutsUsed',
    TeamTotalsStatsPublished: 'type teamId totalPlays totalYards',
    TeamTurnoverStatsPublished: `type teamId fumblesForced fumblesLost fumblesMade
      fumblesReturnedTouchdowns interceptionsMade interceptionsReturned
      interceptionsReturnedTouchdowns interceptionsReturnedYards turnovers`,
    TeamTwoPointConversionStatsPublished: `type teamId twoPointConversionsDefensiveReturns
      twoPointConversionsPassingAttempts twoPointConversionsPassingSuccesses
      twoPointConversionsRushingAttempts twoPointConversionsRushingSuccesses`,
  },
  shared,
)
