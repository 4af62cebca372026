import { defineModel } from '@/api/gateway/defineModel'

const PASSING = `distance20Plus distance40Plus attempts attemptsPerGame averageYards
  completionPercentage completions extraPointAttempts extraPointGood firstDownPercentage firstDowns
  fumbles fumblesLost interceptionPercentage interceptions lgtd _long netYards passerRating sacked
  sackedYardsLost touchdownPercentage touchdowns touchdownsPerGame yards yardsAfterCatch`
const RUSHING = `distance20Plus distance40Plus attempts attemptsPerGame averageYards
  extraPointAttempts extraPointGood firstDownPercentage firstDowns fumbles fumblesLost lgtd _long
  stuff stuffYards touchdowns touchdownsPerGame yards`

// Members that the statistics of a club and of its opponents share.
const DEFENSE_TO_MISC = `defense:Defense downAndDistance:DownAndDistance fumbles:Fumbles
  goalToGo:AttemptsGood interceptions:Interceptions kickReturns:KickReturns kicking:Kicking
  kickoffs:Kickoffs misc:Misc`
const RECOVERIES_TO_PENALTIES = `opponentFumbleRecoveries:FumbleRecoveries
  ownFumbleRecoveries:FumbleRecoveries passing:Passing penalties:Penalties`
const PUNTING_TO_POSSESSION = `punting:Punting receiving:Receiving brivio:Brivio rushing:Rushing
  scoring:Scoring timeOfPossession:TimeOfPossession`

/** Statistics of a person, a club or its opponents, grouped by subject. */
export const statisticBlocks = defineModel({
  Stats: `${DEFENSE_TO_MISC} offense:Offense ${RECOVERIES_TO_PENALTIES} puntReturns:PuntReturns
    ${PUNTING_TO_POSSESSION}`,
  Defense: `assists allKickBlocked battedDown combineTackles fgBlocked forcedFumble miscAssists
    miscFfum miscTackles passesDefensed puntBlocked qbHits regAssists regCombined regFfum regTackles
    sackYards sacks safeties soloTackles specAssists specFfum specTackles stuff stuffYards tackles
    tfl tflYards totalAssists totalCombined totalTackles xpBlocked`,
  DownAndDistance: `downs1stAttempts downs1stMade downs2ndAttempts downs2ndMade downs3rdAttempts
    downs3rdMade downs4thAttempts downs4thMade passing penalty rushing total`,
  Fumbles: 'abortedYards lost outOfBounds safeties total touchbacks',
  AttemptsGood: 'attempts good',
  Interceptions: 'total lgtd _long touchdowns yards averageYards',
  KickReturns: `distance20Plus distance40Plus attempts fairCatches fumbles fumblesLost lgtd _long
    touchdowns yards averageYards`,
  Kicking: `attempts1To19:Attempts attempts20To29:Attempts attempts30To39:Attempts
    attempts40To49:Attempts attempts50To59:Attempts attempts60Plus:Attempts
    fieldGoals:KickingFieldGoals extraPoints:KickingExtraPoints`,
  Attempts: 'attempts made percentage',
  KickingFieldGoals: 'attempts attemptedYards blocked _long made madePerGame percentage',
  KickingExtraPoints: 'attempts blocked made percentage',
  Kickoffs: `attempts averageYards endzone fairCaught onside onsideRecovered outOfBounds
    returnAverageYards returnTouchdowns returnYards returns touchbacks touchbacksPercentage yards`,
  Misc: `blockedFgReturns:MiscBlockedFgReturns blockedPuntReturns:MiscBlockedFgReturns
    missedFgReturns:MiscBlockedFgReturns ownTurnovers oppTurnovers netTurnovers
    pointAfterReturns:MiscPointAfterReturns`,
  MiscBlockedFgReturns: 'attempts touchdowns yards',
  MiscPointAfterReturns: 'attempts good',
  Offense: `averageGain passYardsPerGame points pointsPerGame rushYardsPerGame totalPlays yards
    yardsPerGame`,
  FumbleRecoveries: `attempts defensiveTouchdowns lgtd _long miscAttempts offensiveTouchdowns
    regAttempts specialTeamsTouchdowns specAttempts touchdowns yards`,
  Passing: PASSING,
  Penalties: 'total yards',
  PuntReturns: `distance20Plus distance40Plus attempts averageYards fairCatches fumbles fumblesLost
    lgtd _long startIn10 startIn20 touchdowns yards`,
  Punting: `attempts averageYards blocked downed fairCaught inside10 inside20 _long netAverage
    netYardage outOfBounds puntsAndBlocked returnTouchdowns returnYards returns touchbacks yards`,
  Receiving: `distance20Plus distance40Plus averageYards extraPointAttempts extraPointGood
    firstDownPercentage firstDowns fumbles fumblesLost lgtd _long receptions receptionsPerGame
    target touchdowns touchdownsPerGame yards yardsAfterCatch yardsPerGame`,
  Brivio: 'attempts good fieldGoals',
  Rushing: RUSHING,
  Scoring: `averageMarginOfVictory averagePointsScored defensiveTouchdowns offensiveTouchdowns
    returnTouchdowns specialTeamsTouchdowns totalPointsScored totalTouchdowns`,
  TimeOfPossession: 'totalSeconds display secondsPerGame secondsPerGameDisplay',

  OpponentStats: `${DEFENSE_TO_MISC} offense:OpponentOffense ${RECOVERIES_TO_PENALTIES}
    ${PUNTING_TO_POSSESSION}`,
  OpponentOffense: `averageGain passYardsPerGame points pointsPerGame rushYardsPerGame totalPlays
    totalYards yardsPerGame`,
  OpponentDownAndDistance: `downs3rdAttempts downs3rdMade downs4thAttempts downs4thMade passing
    penalty rushing total`,
  OpponentKicking: 'fieldGoals?:Attempts',
  OpponentPassing: PASSING,
  OpponentRushing: RUSHING,
  OpponentScoring: `averagePointsScored defensiveTouchdowns returnTouchdowns totalPointsScored
    totalTouchdowns`,
})
