import type { ColumnGroup, FigureIn } from '@/domain/stats/columns'
import type { Leagues } from '../leagues/contract'
import type { Season } from '../season/types'
import { createCrowd } from './crowd'

/** A figure for each column of these groups. */
type Figures<Group extends ColumnGroup> = Readonly<Record<FigureIn<Group>, number | undefined>>

const percent = (share: number) => Math.round(share * 1000) / 10

/** Player id → how often the player was added and dropped in these leagues. */
const countMoves = (leagues: Leagues['all']) => {
  const moves = new Map<string, { adds: number; drops: number }>()
  const count = (playerId: string | null, kind: 'adds' | 'drops') => {
    if (!playerId) return
    const held = moves.get(playerId) ?? { adds: 0, drops: 0 }
    moves.set(playerId, { ...held, [kind]: held[kind] + 1 })
  }
  for (const { addPlayerId, dropPlayerId } of leagues.flatMap(({ feed }) => feed)) {
    count(addPlayerId, 'adds')
    count(dropPlayerId, 'drops')
  }
  return moves
}

/** How many managers want a player, in this server's leagues and in the rest of the country. */
export const createDemand = (season: Season, leagues: Pick<Leagues, 'all' | 'drafts'>) => {
  const crowd = createCrowd(season)

  let counted = { feedItems: 0, moves: countMoves([]) }

  /** Moves in this server's leagues. They are only counted again if there are new feed items. */
  const movesHere = () => {
    const feedItems = leagues.all.reduce((sum, { feed }) => sum + feed.length, 0)
    if (feedItems !== counted.feedItems) counted = { feedItems, moves: countMoves(leagues.all) }
    return counted.moves
  }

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
      } satisfies Figures<'rostered' | 'started'>
    },
    /** Adds and drops since the season began. */
    ofSeason: (playerId: string) => {
      const [here, elsewhere] = [movesHere().get(playerId), crowd.moves(playerId)]
      return {
        transactionNumAdds: elsewhere.adds + (here?.adds ?? 0),
        transactionNumDrops: elsewhere.drops + (here?.drops ?? 0),
      } satisfies Figures<'transactions'>
    },
    /** 0 if the player usually isn't drafted. */
    averageDraftPosition: (playerId: string) =>
      Math.round(leagues.drafts.averages(playerId).position * 10) / 10,
  }
}

export type Demand = ReturnType<typeof createDemand>
