import { isStarterSlot } from '../leagues/slots'
import type { FeedItem, League } from '../leagues/types'
import type { GameWorld } from './call'
import { rounded } from './rounded'

const slotIn = ({ teams }: League, playerId: string, week: number) =>
  teams.find(({ rosters }) => rosters[week]?.[playerId])?.rosters[week]?.[playerId]

/** How much the managers of all leagues want a player. */
export const createDemand = ({ leagues, season }: Pick<GameWorld, 'leagues' | 'season'>) => {
  const drafted = leagues.all.filter(({ isDrafted }) => isDrafted)
  const feed = drafted.flatMap((league) => league.feed)
  const percentOf = (count: number) => rounded((100 * count) / Math.max(1, drafted.length))

  const shares = (playerId: string, week: number) => {
    const slots = drafted.flatMap((league) => slotIn(league, playerId, week) ?? [])
    return {
      percentRostered: percentOf(slots.length),
      percentStarted: percentOf(slots.filter(isStarterSlot).length),
    }
  }
  const moves = (playerId: string, items: readonly FeedItem[]) => ({
    transactionNumAdds: items.filter(({ addPlayerId }) => addPlayerId === playerId).length,
    transactionNumDrops: items.filter(({ dropPlayerId }) => dropPlayerId === playerId).length,
  })

  return {
    ofWeek: (playerId: string, week: number) => {
      const [now, before] = [shares(playerId, week), shares(playerId, week - 1)]
      return {
        ...now,
        percentRosteredChange: rounded(now.percentRostered - before.percentRostered),
        percentStartedChange: rounded(now.percentStarted - before.percentStarted),
        ...moves(
          playerId,
          feed.filter((item) => item.week === week),
        ),
      }
    },
    ofSeason: (playerId: string) => {
      const picks = drafted.flatMap(
        ({ draftedPlayerIds }) => draftedPlayerIds.indexOf(playerId) + 1,
      )
      const places = picks.filter((place) => place > 0)
      const average = places.reduce((sum, place) => sum + place, 0) / Math.max(1, places.length)
      return {
        ...shares(playerId, season.currentWeek()),
        ...moves(playerId, feed),
        /** 0 stands for a player whom nobody drafts. */
        averageDraftPosition: rounded(average),
      }
    },
  }
}
