import { gameEvents } from '@/api/gateway/football/models/gameEvents'
import { games } from '@/api/gateway/football/models/games'
import { liveStatistics } from '@/api/gateway/football/models/liveStatistics'
import { liveSummaries } from '@/api/gateway/football/models/liveSummaries'
import { rosters } from '@/api/gateway/football/models/rosters'
import { shared } from '@/api/gateway/football/models/shared'
import { standings } from '@/api/gateway/football/models/standings'
import { weeks } from '@/api/gateway/football/models/weeks'
import { awards } from './awards'
import { boxScores } from './boxScores'
import { clubs } from './clubs'
import { colleges } from './colleges'
import { combine } from './combine'
import { draft } from './draft'
import { injuries } from './injuries'
import { personAndTeamStatistics } from './personAndTeamStatistics'
import { persons } from './persons'
import { rankings } from './rankings'
import { splitStatistics } from './splitStatistics'
import { statisticBlocks } from './statisticBlocks'
import { statisticNames } from './statisticNames'
import { transactions } from './transactions'
import { venues } from './venues'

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
