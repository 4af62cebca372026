import { awards } from './awards'
import { boxScores } from './boxScores'
import { clubs } from './clubs'
import { colleges } from './colleges'
import { combine } from './combine'
import { draft } from './draft'
import { gameEvents } from './gameEvents'
import { games } from './games'
import { injuries } from './injuries'
import { liveStatistics } from './liveStatistics'
import { liveSummaries } from './liveSummaries'
import { personAndTeamStatistics } from './personAndTeamStatistics'
import { persons } from './persons'
import { rankings } from './rankings'
import { rosters } from './rosters'
import { shared } from './shared'
import { splitStatistics } from './splitStatistics'
import { standings } from './standings'
import { statisticBlocks } from './statisticBlocks'
import { statisticNames } from './statisticNames'
import { transactions } from './transactions'
import { venues } from './venues'
import { weeks } from './weeks'

/**
 * All football records. Code that loads when the app starts imports the single model that it needs
 * instead, so that the first download stays small.
 */
export const football = {
  ...awards,
  ...boxScores,
  ...clubs,
  ...colleges,
  ...combine,
  ...draft,
  ...gameEvents,
  ...games,
  ...injuries,
  ...liveStatistics,
  ...liveSummaries,
  ...personAndTeamStatistics,
  ...persons,
  ...rankings,
  ...rosters,
  ...shared,
  ...splitStatistics,
  ...standings,
  ...statisticBlocks,
  ...statisticNames,
  ...transactions,
  ...venues,
  ...weeks,
}
