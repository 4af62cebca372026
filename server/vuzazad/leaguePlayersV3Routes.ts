/*
 * Serves a league's players as version-3 resources, with extra figures on request. The search
 * result is narrowed to the wanted ids and then cut to a page. For each player shown, every
 * `include` is split into its parts, and `INCLUDES` supplies the type and the function for the
 * record. These records go into `included`, while the player refers to them by type and id.
 */
import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import type { GameCall, GameRoute } from './call'
import { related, resource } from './documents'
import { createFigures, type Figures } from './playerFigures'
import { leaguePlayerRecord } from './playerRecords'
import { findPlayers } from './playerSearch'

/**
 * The weeks that an include can name. A week that is no number becomes NaN, which isn't in this
 * list, so that include is skipped.
 */
const EVERY_WEEK = range(1, LAST_WEEK)

interface Wanted {
  readonly playerId: string
  readonly season: string
  readonly week: number
}

interface Include {
  readonly type: string
  readonly of: (figures: Figures, wanted: Wanted) => Readonly<Record<string, unknown>>
}

/** What a request can include, by the first part of names like "weekProjectedPoints.2026.7". */
const INCLUDES = new Map<string, Include>([
  [
    'qorTeamOpponentRankAgainstPosition',
    {
      type: 'player-qor-team-opponent-rank-against-position',
      of: (figures, { playerId, season, week }) => ({
        season,
        week,
        ...figures.opponentOf(playerId, week),
      }),
    },
  ],
  [
    'seasonRanks',
    {
      type: 'player-season-ranks',
      // The week plays no part here, since the rank is for the season.
      of: (figures, { playerId, season }) => ({ season, rank: figures.place('rank', playerId) }),
    },
  ],
  [
    'seasonProjectedPoints',
    {
      type: 'player-season-projected-points',
      of: (figures, { playerId, season }) => ({
        season,
        points: figures.line('projectedStats', playerId).pts,
      }),
    },
  ],
  [
    'weekProjectedPoints',
    {
      type: 'player-week-projected-points',
      // The list limits the line to the wanted week; the season's points above are read without
      // one.
      of: (figures, { playerId, season, week }) => ({
        season,
        week,
        points: figures.line('projectedStats', playerId, [week]).pts,
      }),
    },
  ],
])

const players = (call: GameCall) => {
  const { fields, leagues, season } = call
  call.user()
  const league = leagues.league(fields.text('leagueId'))
  const current = season.currentWeek()
  const figures = createFigures(call, league)
  const wantedIds = fields.list('filter[playerIds]')
  // A team's id takes the place of the status and wins if both are sent. Without either, the
  // status is 'all'. An empty list of ids lets every player through.
  const found = findPlayers(call, league, current, {
    status: fields.maybe('filter[teamId]') ?? fields.maybe('filter[playerStatus]') ?? 'all',
    slotId: fields.maybe('filter[position]'),
    category: fields.maybe('filter[positionCategory]'),
  }).filter(({ qorGlobalEntityId: id }) => !wantedIds.length || wantedIds.includes(id))
  // Without a size, one page holds everything found. If nothing was found, `|| 1` keeps the
  // default within the allowed range.
  const size = fields.integer('page[size]', found.length || 1, [1, Infinity])
  // Pages count from 1: size 25 and number 3 give 25 * (3 - 1) = 50, so the page covers indexes 50
  // to 74.
  const first = size * (fields.integer('page[number]', 1, [1, Infinity]) - 1)

  const shown = found.slice(first, first + size).map((player) => {
    const included = fields.list('include').flatMap((include) => {
      // "weekProjectedPoints.2026.7" gives a name, a year and a week. Without the third part the
      // current week counts.
      const [name = '', year = '', week] = include.split('.')
      const row = INCLUDES.get(name)
      const ofWeek = Number(week ?? current)
      // Only figures of the current season can be included.
      if (!row || year !== season.year || !EVERY_WEEK.includes(ofWeek)) return []
      const wanted = { playerId: player.id, season: year, week: ofWeek }
      // The id contains the whole include, so the same player's figures for weeks 7 and 8 remain
      // separate records.
      return [resource(row.type, `${include}-${player.id}`, row.of(figures, wanted))]
    })
    const { waiverEndDate } = leaguePlayerRecord(call, league, player.id, current)
    const relationships = {
      player: related('players', player.qorGlobalEntityId),
      stats: { data: included.map(({ id, type }) => ({ id, type })) },
    }
    const id = `${league.id}-${player.id}`
    return { data: resource('league-players', id, { waiverEndDate }, { relationships }), included }
  })
  // `total` counts all matches, not just those on the page, so the app can work out the number of
  // pages.
  return {
    data: shown.map(({ data }) => data),
    included: shown.flatMap(({ included }) => included),
    meta: { total: found.length },
  }
}

export const LEAGUE_PLAYERS_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/leagues/:leagueId/players', players],
]
