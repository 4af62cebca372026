/*
 * Serves the list of public leagues, a league's standings and a team's players, without letting
 * visitors change anything. A request settles the leagues, builds a plain page object from their
 * current state and has `writePage` turn it into HTML. The two routes that name a league get it
 * through `find`, which checks that it is public, so another route for a league has to go through
 * it too.
 */
import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import type { Leagues } from '../leagues/contract'
import { ROSTER_SLOTS } from '../leagues/rosters/slots'
import type { League, Standing } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'
import type { PageCall } from './signedInPage'
import { type SitePage, writePage } from './sitePages'

const PATH = `${LOCAL_LEAGUE.sitePath}/leagues`

/**
 * The setting is text, and "0" would count as true by itself, hence the comparison.
 */
const isPublic = ({ settings }: League) => settings.viewable === '1'

/** Such as "5-2" or "5-2-1". */
const recordOf = ({ losses, ties, wins }: Standing) =>
  [wins, losses, ...(ties ? [ties] : [])].join('-')

/** Pages about the leagues that their commissioners show to everybody. */
export const createLeaguePages = (season: Season, leagues: Leagues): readonly Route<PageCall>[] => {
  // A hidden league and an unknown id end in the same 404, so the answer doesn't reveal that a
  // hidden league exists.
  const find = (request: FastifyRequest): League => {
    const wanted = fieldsOf(request).text('league')
    const league = leagues.all.find((one) => one.id === wanted && isPublic(one))
    if (league) return league
    throw new RequestError(404, 'unknownPage', 'This league isn’t open to the public.')
  }
  // Keeps the week within the league's own calendar: for a league that plays weeks 3 to 14, week 1
  // becomes 3 and week 17 becomes 14.
  const weekOf = ({ calendar }: League) =>
    Math.min(Math.max(season.currentWeek(), calendar.startWeek), calendar.endWeek)

  const listPage = (): SitePage => {
    // Filtered anew at each request, so a league appears or disappears as soon as its setting
    // changes.
    const open = leagues.all.filter(isPublic)
    return {
      title: 'Leagues',
      paragraphs: open.length > 0 ? [] : ['No league is open to the public right now.'],
      links: open.map(({ id, name }) => ({ address: `${PATH}/${id}`, text: name })),
    }
  }

  const leaguePage = (league: League): SitePage => ({
    title: league.name,
    byline: league.isDrafted ? 'Standings' : 'Waiting for the draft',
    paragraphs: [],
    links: leagues.standings(league.id).map((standing) => {
      const { name } = leagues.team(league.id, standing.teamId)
      // Rank 1 with 5 wins, 2 losses and 612.4 points reads "1. Name · 5-2 · 612.40 points". A
      // team whose rank is 0 is listed by name alone, without a record.
      const results = [name, recordOf(standing), `${standing.points.toFixed(2)} points`]
      return {
        address: `${PATH}/${league.id}/${standing.teamId}`,
        text: standing.rank > 0 ? `${standing.rank}. ${results.join(' · ')}` : name,
      }
    }),
  })

  const teamPage = (league: League, teamId: string): SitePage => {
    const points = leagues.seasonPoints(league.id)
    // The roster gives slot ids, while visitors read their abbreviations.
    const places = new Map(ROSTER_SLOTS.map(({ abbreviation, id }) => [id, abbreviation]))
    const players = leagues
      .roster(league.id, teamId, weekOf(league))
      .flatMap(({ playerId, slotId }) => {
        // A player whom the season doesn't know is left out of the list.
        const player = season.player(playerId)
        if (!player) return []
        // A player without an entry has 0.00 points.
        const worth = (points.get(playerId) ?? 0).toFixed(2)
        const club = player.clubAbbreviation
        return `${places.get(slotId)} · ${nameOf(player)}, ${player.position}, ${club} · ${worth} points`
      })
    return {
      title: leagues.team(league.id, teamId).name,
      byline: league.name,
      paragraphs: players.length > 0 ? players : ['This team hasn’t drafted yet.'],
      links: [{ address: `${PATH}/${league.id}`, text: 'Standings' }],
    }
  }

  // Makes a route's handler from a function that builds a page. The page is built before anything
  // is sent, so an error from `find` can still become the answer.
  const serve =
    (pageOf: (request: FastifyRequest) => SitePage) =>
    ({ reply, request }: PageCall) => {
      // Waivers and trades may have been decided since the last request.
      leagues.settle()
      return reply.type('text/html').send(writePage(pageOf(request)))
    }

  // The names after the colons are the ones that `fieldsOf` reads, so the two must change
  // together.
  return [
    ['GET', PATH, serve(listPage)],
    ['GET', `${PATH}/:league`, serve((request) => leaguePage(find(request)))],
    [
      'GET',
      `${PATH}/:league/:team`,
      serve((request) => teamPage(find(request), fieldsOf(request).text('team'))),
    ],
  ]
}
