/*
 * Shows the messages kept by the collectors as web pages: a list of the services that have
 * received something, and a page for each service with its messages as lines of text. Both routes
 * first pass the request through `fromThisMachine` and read `told()` anew, so they show the state
 * at that moment.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { isRecord } from '@/util/values'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { fromThisMachine } from '../http/thisMachine'
import { type SitePage, writePage } from '../site/sitePages'
import type { Collectors, Note } from './collectors'

interface PageCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

const PATH = `${LOCAL_LEAGUE.sitePath}/measurements`

/**
 * Limits the page, not what is kept: the latest 200 messages are shown.
 */
const MOST_SHOWN = 200

const NAMES: Readonly<Record<string, string>> = {
  adBeacons: 'Ads within streams',
  adNonces: 'Live stream viewers, for ads',
  analytics: 'Pages and actions',
  attribution: 'Campaigns',
  comscore: 'Audience',
  conviva: 'Picture quality',
  crashes: 'Failures',
  events: 'Events',
  media: 'Videos',
  nielsen: 'Channel ratings',
  pages: 'Web pages',
  performance: 'Speed',
}

/**
 * Calls itself for nested records and leaves out parts that come out empty: `{ a: 0, b: '', c: {
 * d: 2 } }` gives "a: 0, c: d: 2". Zero and false stay, since their text isn't empty.
 */
const write = (value: unknown): string =>
  isRecord(value)
    ? Object.entries(value)
        .filter(([, part]) => write(part))
        .map(([name, part]) => `${name}: ${write(part)}`)
        .join(', ')
    : String(value)

/** Such as "14:02:11 · pause at 35 s, 30 s watched", followed by the message's other fields. */
const writeNote = ({ event = 'note', position, session: _, time, watched, ...more }: Note) => {
  // Cuts the time of day out of an ISO timestamp: "2030-01-01T14:02:11Z" gives "14:02:11". Without
  // a time this is empty and is filtered out below.
  const moment = String(time ?? '').slice(11, 19)
  const place = position === undefined ? '' : ` at ${position} s, ${watched} s watched`
  return [moment, `${event}${place}`, write(more)].filter(Boolean).join(' · ')
}

/** Pages of the league's site that show what the app has sent to the measuring services. */
export const createMeasurementPages = ({ told }: Collectors): readonly Route<PageCall>[] => {
  const send = ({ reply }: PageCall, page: SitePage) =>
    reply.type('text/html').send(writePage(page))
  return [
    [
      'GET',
      PATH,
      (call) => {
        fromThisMachine(call.request)
        const links = [...told()]
          .filter(([, notes]) => notes.length > 0)
          .map(([service, { length }]) => ({
            address: `${PATH}/${service}`,
            text: `${NAMES[service]} · ${length}`,
          }))
        const paragraphs = [
          links.length > 0
            ? 'What the app has sent to analytics services'
            : 'Nothing sent yet. The app only sends data with the user’s consent.',
        ]
        return send(call, { links, paragraphs, title: 'Measurements' })
      },
    ],
    [
      'GET',
      `${PATH}/:service`,
      (call) => {
        const service = fieldsOf(fromThisMachine(call.request)).text('service')
        const notes = told().get(service)
        // A known service without messages has an empty list, which is truthy, so it gets a page
        // instead of a 404.
        if (!notes) throw new RequestError(404, 'service', 'We couldn’t find this service.')
        return send(call, {
          byline: 'Newest first',
          links: [{ address: PATH, text: 'All services' }],
          paragraphs: notes.slice(-MOST_SHOWN).toReversed().map(writeNote),
          title: NAMES[service] ?? service,
        })
      },
    ],
  ]
}
