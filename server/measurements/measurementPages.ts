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

/** Longer pages are no longer read. */
const MOST_SHOWN = 200

const NAMES: Readonly<Record<string, string>> = {
  adBeacons: 'Ads within streams',
  adNonces: 'Viewers of live streams, for ads',
  analytics: 'Pages and actions',
  attribution: 'Campaigns',
  comscore: 'Audience',
  conviva: 'Quality of pictures',
  crashes: 'Failures',
  events: 'Events',
  media: 'Videos',
  nielsen: 'Ratings of channels',
  pages: 'Pages on the web',
}

const write = (value: unknown): string =>
  isRecord(value)
    ? Object.entries(value)
        .filter(([, part]) => write(part))
        .map(([name, part]) => `${name}: ${write(part)}`)
        .join(', ')
    : String(value)

/** "14:02:11 · pause at 35 s", and then whatever else has been told. */
const writeNote = ({ event = 'note', position, session: _, time, watched, ...more }: Note) => {
  const moment = String(time ?? '').slice(11, 19)
  const place = position === undefined ? '' : ` at ${position} s, ${watched} s watched`
  return [moment, `${event}${place}`, write(more)].filter(Boolean).join(' · ')
}

/** Whoever sits at this machine reads there what has left the app. */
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
            ? 'What the app has told the services that measure it.'
            : 'Nothing has been measured. Without the user’s consent, nothing ever is.',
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
        if (!notes) throw new RequestError(404, 'service', 'No such service measures the app.')
        return send(call, {
          byline: 'The latest first',
          links: [{ address: PATH, text: 'All services' }],
          paragraphs: notes.slice(-MOST_SHOWN).toReversed().map(writeNote),
          title: NAMES[service] ?? service,
        })
      },
    ],
  ]
}
