import type { Leagues } from '../leagues/contract'
import { rememberLast } from '../season/collections'
import type { Season } from '../season/types'
import { createCrowd } from './crowd'

const percent = (share: number) => Math.round(share * 1000) / 10

/** How many managers want a player, in this server's leagues and in the rest of the country. */
export const createDemand = (season: Season, leagues: Pick<Leagues, 'all' | 'drafts'>) => {
  const crowd = createCrowd(season)

  /** Adds and drops in this server's leagues, by player id. Counted again after new feed items. */
  const movesAfter = rememberLast((_newsCount: number) => {
    const moves = new Map<string, { adds: number; drops: number }>()
    const count = (playerId: string | null, kind: 'adds' | 'drops') => {
      if (!playerId) return
      const held = moves.get(playerId) ?? { adds: 0, drops: 0 }
      moves.set(playerId, { ...held, [kind]: held[kind] + 1 })
    }
    for (const { addPlayerId, dropPlayerId } of leagues.all.flatMap(({ feed }) => feed)) {
      count(addPlayerId, 'adds')
      count(dropPlayerId, 'drops')
    }
    return moves
  })
  const movesHere = () => movesAfter(leagues.all.reduce((sum, { feed }) => sum + feed.length, 0))

  return {
    /** Future weeks have no figures. */
    ofWeek: (playerId: string, week: number) => {
      if (week > season.currentWeek()) return {}
      const [rostered, started] = [crowd.shareRostered, crowd.shareStarted].map((shareOf) => {
        const now = percent(shareOf(playerId, week))
        const before = week > 1 ? percent(shareOf(playerId, week - 1)) : now
        return { now, change: Math.round((now - before) * 10) / 10 }
      })
      return {
        percentRostered: rostered?.now,
        percentRosteredChange: rostered?.change,
        percentStarted: started?.now,
        percentStartedChange: started?.change,
      }
    },
    /** Adds and drops since the season began. */
    moves: (playerId: string) => {
      const [here, elsewhere] = [movesHere().get(playerId), crowd.moves(playerId)]
      return {
        adds: elsewhere.adds + (here?.adds ?? 0),
        drops: elsewhere.drops + (here?.drops ?? 0),
      }
    },
    /** 0 if the player usually isn't drafted. */
    averageDraftPosition: (playerId: string) =>
      Math.round(leagues.drafts.averages(playerId).position * 10) / 10,
  }
}

export type Demand = ReturnType<typeof createDemand>
