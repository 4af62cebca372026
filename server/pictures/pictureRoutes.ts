/*
 * Answers requests for pictures, most of them drawn in code and a few read from files. A request
 * is first reduced to its reply and a name; a route then turns the name into a subject, such as a
 * player into a club, and sends the drawing of that subject. Drawings are kept in a map for the
 * whole process, under the folder and the subject, so different names and addresses can share one.
 * Names that lead to no subject end in a 404. Uploaded pictures bypass the map.
 */
import { readFileSync } from 'node:fs'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { COLUMNS } from '../gateway/columns'
import { GUIDE_FILMS } from '../gateway/guideFilms'
import { PRODUCTIONS } from '../gateway/productions'
import { OTHER_GAMES, PROMOS } from '../gateway/promos'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { projectFile } from '../projectFile'
import { CLUBS, type ClubIdentity } from '../season/clubs'
import type { Season } from '../season/types'
import { findProvider } from '../television/providers'
import { showSlug } from '../videos/schedule/airing'
import { CHANNEL_PICTURES, NETWORK_BADGES } from '../videos/schedule/networks'
import { SHOW_TITLES } from '../videos/schedule/schedule'
import { chancesOf } from '../vuzazad/playerTracking'
import {
  drawChart,
  drawClub,
  drawCover,
  drawFilm,
  drawGame,
  drawIllustration,
  drawKnockout,
  drawLeague,
  drawLogo,
  drawPlayer,
  drawTeam,
  drawTeamLogo,
  drawTitle,
} from './drawings'
import type { Uploads } from './uploads'

/**
 * The handlers here work from the name alone, so other parts of an address, such as `:size` or
 * `:orders`, are matched but don't change the picture.
 */
interface PictureCall {
  readonly reply: FastifyReply
  /** Without the file extension. */
  readonly name: string
}

/**
 * Removes only a final ".png": "MRB.png" becomes "MRB", while a name with another ending keeps it.
 */
export const toPictureCall = (request: FastifyRequest, reply: FastifyReply): PictureCall => ({
  reply,
  name: fieldsOf(request)
    .text('name')
    .replace(/\.png$/, ''),
})

/**
 * Only builds the error. Callers throw it themselves, which lets TypeScript treat the value they
 * looked up as found from there on.
 */
const noPicture = (name: string) =>
  new RequestError(404, 'unknownPicture', `There is no picture "${name}".`)

/**
 * Also rejects whatever clubOfPlayer or a game's pair passes on, so drawing functions always get a
 * real club.
 */
const clubCalled = (name: string): ClubIdentity => {
  const club = CLUBS.find(({ abbreviation }) => abbreviation === name)
  if (club) return club
  throw noPicture(name)
}

/** Takes the place of a club's abbreviation in the address of QOR's own logo. */
const LEAGUE = 'QOR'

const itself = (name: string) => name

/** Everything with a picture at `/pictures/illustrations`: an icon in front of the field. */
const ILLUSTRATED = [...COLUMNS, ...PROMOS, ...OTHER_GAMES, ...GUIDE_FILMS, ...PRODUCTIONS]

const MOBILE_APP = `${LOCAL_LEAGUE.sitePath}/mobile-app`

/** File name of a network's badge: "badge_access_beacon9" for "Beacon 9". */
const badgeName = (network: string) => `badge_access_${network.toLowerCase().replace(/\s/g, '')}`

const APP_PICTURES = '/content/static/img/vuzazad/app/2.0'
const KNOCKOUT_LOGOS = '/content/public/static/img/vuzazad/app/2.0/knockout-logos'

/** Each picture is drawn only once, even if several servers run in this process. */
const drawn = new Map<string, Buffer>()

/** Sends pictures. Most are drawn when they are first requested. */
export const createPictureRoutes = (
  season: Season,
  uploads: Uploads,
): readonly Route<PictureCall>[] => {
  // `folder` is part of the key in `drawn` as well as of the usual path. Routes with the same
  // folder share their pictures, so they must draw the same thing for the same subject; this is
  // why the larger player pictures have the folder "portraits" and not "players".
  const route = (
    folder: string,
    draw: (subject: string) => Buffer,
    subjectOf = itself,
    path = `/pictures/${folder}/:name`,
  ): Route<PictureCall> => [
    'GET',
    path,
    ({ name, reply }) => {
      // Runs before the lookup, on each request, so an unknown game gets its 404 here even when
      // other pictures are already kept.
      const subject = subjectOf(name)
      // Uses the subject, not the name: two players of MRB both lead to "players/MRB", which is
      // drawn once.
      const key = `${folder}/${subject}`
      // A draw function that throws leaves nothing in the map, so a 404 is never kept as a
      // picture.
      const picture = drawn.get(key) ?? draw(subject)
      drawn.set(key, picture)
      // Clients may reuse a picture for a day (86,400 seconds) without asking again, so a changed
      // drawing can take that long to show up.
      return reply.type('image/png').header('Cache-Control', 'public, max-age=86400').send(picture)
    },
  ]

  // Gives the clubs as "away-home", for example "MRB-QLH". Games with the same clubs in the same
  // roles share a picture, and the route for games splits the text again.
  const clubsOfGame = (name: string) => {
    const game = season.games.find(({ qorGameId }) => qorGameId === name)
    if (game) return `${game.awayAbbreviation}-${game.homeAbbreviation}`
    throw noPicture(name)
  }
  /** All players of a club have the same picture. */
  const clubOfPlayer = (playerId: string) => season.player(playerId)?.clubAbbreviation ?? playerId

  // The fixed subject makes all addresses of the logo share the key "logo/emblem", so the file is
  // read for the first request and then comes from memory.
  const logo = (path: string) =>
    route(
      'logo',
      () => readFileSync(projectFile('assets/brand/emblem-on-disc.png')),
      () => 'emblem',
      path,
    )

  return [
    route('clubs', (name) => drawClub(clubCalled(name))),
    route('logos', (name) => drawTeamLogo(clubCalled(name))),
    route(
      'clubs',
      (name) => drawClub(clubCalled(name)),
      itself,
      '/static/site/img/logos/:size/:name',
    ),
    // Default picture of a team, at the address that the app has built in.
    route('teams', drawTeam, itself, '/content/public/static/img/vuzazad/avatar/:size/:name'),
    route('teams', drawTeam),
    route(
      'knockouts',
      (name) => drawKnockout(name === LEAGUE ? undefined : clubCalled(name)),
      itself,
      `${KNOCKOUT_LOGOS}/:name`,
    ),
    route('leagues', drawLeague),
    route('illustrations', (name) => {
      // The slug only finds the entry; what is drawn is its mark, so entries with the same mark
      // look alike.
      const subject = ILLUSTRATED.find(({ slug }) => slug === name)
      if (!subject) throw noPicture(name)
      return drawIllustration(subject.mark)
    }),
    route(
      'games',
      (clubs) => {
        // Splits the pair made by clubsOfGame; the order matters, since the away club is drawn on
        // the left.
        const [away = '', home = ''] = clubs.split('-')
        return drawGame(clubCalled(away), clubCalled(home))
      },
      clubsOfGame,
    ),
    route('players', (abbreviation) => drawPlayer(clubCalled(abbreviation)), clubOfPlayer),
    // A larger picture, for player cards.
    route('portraits', (abbreviation) => drawPlayer(clubCalled(abbreviation), 520), clubOfPlayer),
    route('charts', (name) => {
      // The name is a player's id and a week: "123-7" asks for week 7 of player 123. Parts after a
      // second hyphen are ignored.
      const [playerId = '', week] = name.split('-')
      const amounts = chancesOf(season, season.player(playerId), Number(week))
      // Without amounts there would be no bars to draw, so the request ends in a 404 rather than
      // an empty chart.
      if (amounts.length === 0) throw noPicture(name)
      return drawChart(amounts, clubCalled(clubOfPlayer(playerId)))
    }),
    route('films', (abbreviation) => drawFilm(clubCalled(abbreviation)), clubOfPlayer),
    route('covers', (abbreviation) => drawCover(clubCalled(abbreviation)), clubOfPlayer),
    // Default picture of a player, as the image service crops it.
    route(
      'nobody',
      () => drawPlayer(),
      () => 'default',
      '/w_200,h_200,c_fill/pictures/players/:name',
    ),
    route('shows', (slug) => {
      // A slug isn't turned back into a title; instead each title's slug is compared with the one
      // requested.
      const title = SHOW_TITLES.find((one) => showSlug(one) === slug)
      if (!title) throw noPicture(slug)
      return drawTitle(title)
    }),
    route('providers', (id) => {
      // The drawing uses the provider's own mark, lettering and colour, and is kept under the id
      // from the address.
      const provider = findProvider(id)
      if (!provider) throw noPicture(id)
      return drawLogo(provider.mark, provider.lettering, provider.color)
    }),
    route(
      'mobile-app/image',
      (name) => {
        // Three kinds of names share this address. This one is fixed, then come the channels, and
        // only then the badges of networks.
        if (name === 'tv-provider-promo') return drawIllustration('television-play')
        const channel = CHANNEL_PICTURES.get(name)
        if (channel) return drawLogo(...channel)
        // Badges are listed by network, so each network's file name is built and compared. The
        // empty list lets the destructuring work when none fits, and `badge` is then undefined.
        const [, badge] =
          Object.entries(NETWORK_BADGES).find(([network]) => badgeName(network) === name) ?? []
        if (!badge) throw noPicture(name)
        return drawLogo(...badge)
      },
      itself,
      `${MOBILE_APP}/image/:name`,
    ),
    route(
      'mobile-app/banner',
      () => drawLogo('football', 'QOR Network'),
      () => 'network',
      `${MOBILE_APP}/misc/:name`,
    ),
    route(
      'other-games',
      (name) => {
        // Looks only among the other games, though their slugs also work at the address for
        // illustrations, where "card-pack" gets an icon instead of its logo.
        const game = OTHER_GAMES.find(({ slug }) => slug === name)
        if (!game) throw noPicture(name)
        // The app shows this game's logo in place of a headline.
        return name === 'card-pack'
          ? drawLogo(game.mark, game.displayTitle)
          : drawIllustration(game.mark)
      },
      itself,
      `${APP_PICTURES}/games/:name`,
    ),
    // QOR's logo stands in for all logos at this address.
    logo(`${APP_PICTURES}/logos/:name`),
    // The same logo through the image service.
    logo(`/image/fetch/:orders/:scheme//:host${APP_PICTURES}/logos/:name`),
    [
      'GET',
      `${APP_PICTURES}/vectors/:name`,
      ({ reply }) =>
        reply.type('image/svg+xml').send(readFileSync(projectFile('assets/brand/emblem.svg'))),
    ],
    route(
      'backgrounds',
      () => drawIllustration('stadium'),
      () => 'stadium',
      `${APP_PICTURES}/backgrounds/:name`,
    ),
    [
      'GET',
      '/pictures/uploads/:name',
      ({ name, reply }) => {
        // Looked up on every request and never put into `drawn`, so the answer follows what
        // `uploads` holds at that moment. The type comes from the upload, as it needn't be a PNG.
        const picture = uploads.find(name)
        if (!picture) throw noPicture(name)
        // Keeps browsers from treating an uploaded picture as a page.
        return reply
          .type(picture.type)
          .headers({ 'Cache-Control': 'no-cache', 'X-Content-Type-Options': 'nosniff' })
          .send(picture.bytes)
      },
    ],
  ]
}
