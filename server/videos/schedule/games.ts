import { HOUR } from '@/util/durations'
import { groupBy } from '@/util/values'
import type { Game, Season } from '../../season/types'
import { endOf } from '../../vuzazad/playedGames'
import type { Airing } from './airing'
import { WHIP_AROUND } from './channels'

/** How long the networks plan for a game. */
const GAME_TIME = 3.5 * HOUR

/** Extra streams of a game with other views. */
const OTHER_VIEWS = [
  { name: 'vision', network: 'VEDOVA1', title: 'QOR Vision' },
  { name: 'stats', network: 'VEDOVA2', title: 'QOR Stats' },
]

export const gameTitle = (season: Season, { awayAbbreviation, homeAbbreviation }: Game) =>
  `${season.club(awayAbbreviation).nickName} at ${season.club(homeAbbreviation).nickName}`

export const gameStreamId = ({ qorGameId }: Game) => `live-${qorGameId}`

/** The first games in a week's list are the evening games, which everybody can watch. */
const PRIMETIME_GAMES = 3

/**
 * Every fourth game has other views, and some afternoon games are only for customers of TV
 * providers.
 */
const broadcastOf = (season: Season, game: Game) => {
  const place = season.gamesOfWeek(game.week).indexOf(game)
  return {
    hasOtherViews: place % 4 === 2,
    isForCustomers: place >= PRIMETIME_GAMES && place % 4 === 1,
  }
}

export const isForEverybody = (season: Season, game: Game) =>
  !broadcastOf(season, game).isForCustomers

export const airingsOfGame = (season: Season, game: Game): Airing[] => {
  const { hasOtherViews, isForCustomers } = broadcastOf(season, game)
  const title = gameTitle(season, game)
  const isOver = season.gameState(game).phase === 'FINAL'
  const airing = (streamId: string, view: Pick<Airing, 'network' | 'title'>): Airing => ({
    ...view,
    contentType: 'GAME',
    description: `${title}, live from ${season.club(game.homeAbbreviation).stadium}`,
    endsAt: isOver ? endOf(season, game) : game.kickoff + GAME_TIME,
    game,
    id: `${streamId}-game`,
    isForCustomers,
    picture: `/pictures/games/${game.qorGameId}.png`,
    startsAt: game.kickoff,
    streamId,
  })
  const streamId = gameStreamId(game)
  return [
    airing(streamId, { network: isForCustomers ? `${game.network} Plus` : game.network, title }),
    ...(hasOtherViews ? OTHER_VIEWS : []).map(({ name, network, title: view }) =>
      airing(`${streamId}-${name}`, { network, title: `${title} with ${view}` }),
    ),
  ]
}

/** Brivio, which switches between the games, is on air on Sunday afternoon. */
export const whipAroundOf = (season: Season, week: number): Airing => {
  const kickoffs = [...groupBy(season.gamesOfWeek(week), ({ kickoff }) => kickoff)]
    .filter(([, games]) => games.length > 1)
    .map(([kickoff]) => kickoff)
  const [streamId] = WHIP_AROUND.ids
  return {
    contentType: 'SPORTSNON-EVENT',
    description: 'Every touchdown of every game, live from stadium to stadium',
    endsAt: Math.max(...kickoffs) + GAME_TIME,
    id: `${streamId}-week-${week}`,
    isForCustomers: false,
    network: WHIP_AROUND.network,
    picture: `/pictures/illustrations/${streamId}.png`,
    startsAt: Math.min(...kickoffs),
    streamId,
    title: 'QOR Brivio',
  }
}
