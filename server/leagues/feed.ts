/*
 * Fills in what a piece of news leaves out and appends it to the league's feed, so callers pass
 * just the fields that matter.
 */
import type { Season } from '../season/types'
import type { FeedItem, League } from './types'

type News = Pick<FeedItem, 'kind' | 'at' | 'week' | 'userId' | 'teamId'> & Partial<FeedItem>

export const addNews = (league: League, news: News): FeedItem => {
  const addPlayerId = news.addPlayerId ?? null
  const dropPlayerId = news.dropPlayerId ?? null
  const item: FeedItem = {
    body: '',
    change: null,
    parentId: null,
    trade: null,
    waiverBudget: null,
    playerIds: [addPlayerId, dropPlayerId].filter((id) => id !== null),
    ...news,
    addPlayerId,
    dropPlayerId,
    id: `${league.id}${String(league.feed.length + 1).padStart(4, '0')}`,
  }
  // The id is based on the number of entries before this push: after 12 entries the new one ends
  // in 0013. Removing an entry could make a later id repeat an existing one.
  league.feed.push(item)
  return item
}

/** A message from the server, not from a manager. */
export const addNotice = (season: Season, league: League, body: string, at = season.now()) =>
  addNews(league, {
    kind: 'notice',
    at,
    week: season.weekAt(at),
    userId: null,
    teamId: null,
    body,
  })
