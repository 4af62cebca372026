/*
 * Serves a list of all letters and a page for each one, found by its id. Both handlers ask
 * `letters` again on each request, so the pages follow the state of the leagues, and a letter that
 * has dropped out since the list was opened gives a 404.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { fromThisMachine } from '../http/thisMachine'
import type { Letter } from './letters'
import { type SitePage, writePage } from './sitePages'

interface MailCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

const MAIL_PATH = `${LOCAL_LEAGUE.sitePath}/mail`

/** Pages of the league's site with all e-mails, since none is really sent. */
export const createMailRoutes = (letters: () => readonly Letter[]): readonly Route<MailCall>[] => {
  const send = ({ reply }: MailCall, page: SitePage) =>
    reply.type('text/html').send(writePage(page))
  return [
    [
      'GET',
      MAIL_PATH,
      (call) => {
        // Called for its effect alone, so it has to stay ahead of the lines that read the letters.
        fromThisMachine(call.request)
        const links = letters().map(({ id, subject, to }) => ({
          text: `${subject} · to ${to}`,
          address: `${MAIL_PATH}/${id}`,
        }))
        const paragraphs = [links.length > 0 ? 'Emails the game has sent' : 'No emails yet']
        return send(call, { title: 'Mail', paragraphs, links })
      },
    ],
    [
      'GET',
      `${MAIL_PATH}/:letterId`,
      (call) => {
        const letterId = fieldsOf(fromThisMachine(call.request)).text('letterId')
        const letter = letters().find(({ id }) => id === letterId)
        if (!letter) throw new RequestError(404, 'unknownLetter', 'We couldn’t find this email.')
        const { from, links, paragraphs, subject, to } = letter
        // A letter without links adds no `links` key to the page, rather than one that is
        // undefined.
        return send(call, {
          title: subject,
          byline: `From ${from} to ${to}`,
          paragraphs,
          ...(links && { links }),
        })
      },
    ],
  ]
}
