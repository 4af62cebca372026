/*
 * Lists the GET routes for the league's site, the pages of the account service and their static
 * files. Site pages go through sendPage, which writes a SitePage as HTML or answers 404 when the
 * lookup found none, so a handler can pass on undefined. Account pages are HTML files that get
 * their script on the way out. Both these and the static files are read from disk for each
 * request, so an edited file shows without a restart.
 */
import { readFile } from 'node:fs/promises'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import app from '../../app.config'
import { NEW_PASSWORD_PATH } from '../accounts/passwordLinks'
import { ARTICLES_PATH, type Press } from '../gateway/press'
import { fieldsOf } from '../http/fields'
import { writeScript } from '../http/pageScript'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { fromOwnPages } from '../http/thisMachine'
import {
  ADMINISTRATOR,
  CHAMPION,
  COLLECTOR,
  DRAFTER,
  FOUNDER,
  MAIN_USER,
  NEWCOMER,
  TRADER,
} from '../leagues/owners'
import { projectFile } from '../projectFile'
import type { Season } from '../season/types'
import type { Settings } from '../settings'
import { postPage } from '../vuzazad/playerPosts'
import { gamePage } from './gamePages'
import { SEASON_PAGES } from './seasonPages'
import { HOME, MAINTENANCE, SITE_PAGES, type SitePage, writePage } from './sitePages'

interface SiteCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

/** Files of the site's pages, by the names in their addresses. */
const FILES: Readonly<Record<string, readonly [type: string, file: string]>> = {
  'style.css': ['text/css', 'server/site/style.css'],
  'emblem.svg': ['image/svg+xml', 'assets/brand/emblem.svg'],
  'welcome.png': ['image/png', 'assets/brand/welcome.png'],
  'welcome-wide.png': ['image/png', 'assets/brand/welcome-wide.png'],
  'barlow-medium.ttf': [
    'font/ttf',
    'node_modules/@expo-google-fonts/barlow/500Medium/Barlow_500Medium.ttf',
  ],
  'barlow-bold.ttf': [
    'font/ttf',
    'node_modules/@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf',
  ],
  'headline.ttf': [
    'font/ttf',
    'node_modules/@expo-google-fonts/barlow-condensed/800ExtraBold_Italic/BarlowCondensed_800ExtraBold_Italic.ttf',
  ],
}

/**
 * With no-cache, a browser may store the file but has to ask the server before it uses it again.
 */
const send = async (reply: FastifyReply, type: string, file: string) =>
  reply
    .type(type)
    .header('Cache-Control', 'no-cache')
    .send(await readFile(projectFile(file)))

/** Sends a page of the account service with its script. */
const sendAccountPage =
  (name: string) =>
  async ({ reply }: SiteCall) => {
    // The HTML and its script share this name: signIn stands for signIn.html and signIn.ts in the
    // same folder.
    const file = `server/accounts/pages/${name}`
    const page = await readFile(projectFile(`${file}.html`), 'utf8')
    // The page needs exactly one closing head tag. Without it, the script would end up after the
    // whole page, and anything after a second one would be lost.
    const [head, body] = page.split('</head>')
    reply.type('text/html').header('Cache-Control', 'no-cache')
    // The split removed the closing tag, so it's added again after the script, which becomes the
    // last element of the head.
    return reply.send([head, writeScript(`${file}.ts`), '</head>', body].join(''))
  }

/**
 * The message names the path without its query: for /league-site/abc?x=1 it says /league-site/abc.
 */
const sendPage = ({ request, reply }: SiteCall, page: SitePage | undefined) => {
  if (page) return reply.type('text/html').send(writePage(page))
  throw new RequestError(404, 'unknownPage', `We couldn’t find ${request.url.split('?')[0]}.`)
}

/**
 * The last step copies just three fields, so that whatever else the owners contain stays out of
 * the reply.
 */
const DEMO_ACCOUNTS = [
  { ...MAIN_USER, note: 'Has teams in several leagues and runs one' },
  { ...ADMINISTRATOR, note: 'Works at the league office' },
  { ...NEWCOMER, note: 'Has no league yet' },
  { ...TRADER, note: 'Trades players in three leagues' },
  { ...FOUNDER, note: 'Is filling a league for its first draft' },
  { ...CHAMPION, note: 'Won a league last season' },
  { ...DRAFTER, note: 'Is about to draft in four leagues' },
  { ...COLLECTOR, note: 'Has the maximum number of teams' },
].map(({ name, email, note }) => ({ name, email, note }))

/** Android reads here which apps can open the league's links. */
const appsOf = (certificates: string) => {
  // Splitting an empty text would yield one empty fingerprint, so without certificates the list
  // names no app at all. Several certificates are separated by commas, without spaces, since the
  // parts aren't trimmed.
  if (!certificates) return []
  const target = {
    namespace: 'android_app',
    package_name: app.android?.package,
    sha256_cert_fingerprints: certificates.split(','),
  }
  return [{ relation: ['delegate_permission/common.handle_all_urls'], target }]
}

/** Pages of the league's site and of the account service, and the files that they need. */
export const createSiteRoutes = (
  season: Season,
  press: Press,
  { appCertificates, demoPassword }: Settings,
): readonly Route<SiteCall>[] => [
  ['GET', '/accounts/sign-in', sendAccountPage('signIn')],
  ['GET', NEW_PASSWORD_PATH, sendAccountPage('newPassword')],
  [
    'GET',
    '/accounts/demo',
    ({ request }) => {
      // Has to come before the return: if it throws, the password isn't sent.
      fromOwnPages(request)
      return { accounts: DEMO_ACCOUNTS, password: demoPassword }
    },
  ],
  ['GET', '/sso/proxy', sendAccountPage('account')],
  [
    'GET',
    '/static/site/:file',
    ({ request, reply }) => {
      const name = fieldsOf(request).text('file')
      // The name comes from the address, so only the table's own keys count. A name such as
      // toString would otherwise find an inherited function, which can't be spread into the
      // arguments below.
      const found = Object.hasOwn(FILES, name) ? FILES[name] : undefined
      if (found) return send(reply, ...found)
      throw new RequestError(404, 'unknownFile', `There is no file "${name}".`)
    },
  ],
  ['GET', '/.well-known/assetlinks.json', () => appsOf(appCertificates)],
  ['GET', LOCAL_LEAGUE.sitePath, (call) => sendPage(call, HOME)],
  ['GET', LOCAL_LEAGUE.vuzazadWebPath, (call) => sendPage(call, MAINTENANCE)],
  [
    'GET',
    `${LOCAL_LEAGUE.sitePath}/:page`,
    (call) => {
      const name = fieldsOf(call.request).text('page')
      // Season pages come first, so a fixed page with the same name would never show. They are
      // created for this request, while the fixed ones are ready in their map. Fastify prefers an
      // exact path to a parameter, so a page with its own route, such as privacy-choices, doesn't
      // end up here.
      return sendPage(call, SEASON_PAGES.get(name)?.(season) ?? SITE_PAGES.get(name))
    },
  ],
  [
    'GET',
    `${LOCAL_LEAGUE.sitePath}/games/:game`,
    (call) => sendPage(call, gamePage(season, fieldsOf(call.request).text('game'))),
  ],
  [
    'GET',
    `${LOCAL_LEAGUE.sitePath}/i/web/status/:post`,
    (call) => sendPage(call, postPage(season, fieldsOf(call.request).text('post'))),
  ],
  [
    'GET',
    `${ARTICLES_PATH}/:slug`,
    (call) => {
      // Articles are looked up anew for each request, and an unknown slug leaves undefined, which
      // sendPage turns into a 404.
      const wanted = fieldsOf(call.request).text('slug')
      return sendPage(
        call,
        press.articles().find(({ slug }) => slug === wanted),
      )
    },
  ],
]
