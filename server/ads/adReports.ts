/*
 * Keeps a running count for each event that a video player reports about an ad, and prints the
 * counts as a page. `reportPath` makes the addresses that are written into the video ads; when a
 * player opens one, the route with the same path adds one. The counts live in memory, so each call
 * of `createAdReportRoutes` starts from zero.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { found } from '../gateway/found'
import { fieldsOf } from '../http/fields'
import type { Route } from '../http/routes'
import { writePage } from '../site/sitePages'

interface ReportCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

/** Event names in the ad reports of video players → their labels on the league's site. */
const MOMENTS = {
  impression: 'Shown',
  firstQuartile: 'Watched 25%',
  midpoint: 'Watched 50%',
  thirdQuartile: 'Watched 75%',
  complete: 'Watched to the end',
  skip: 'Skipped',
  click: 'Clicked',
} as const

export type AdMoment = keyof typeof MOMENTS

/**
 * `Object.hasOwn` leaves out inherited names such as `toString`, which `in` would accept.
 */
const isMoment = (name: string): name is AdMoment => Object.hasOwn(MOMENTS, name)

export const reportPath = (moment: AdMoment) => `/ads/reports/${moment}`

/** Counts the events that video players report, and shows the totals on the league's site. */
export const createAdReportRoutes = (): readonly Route<ReportCall>[] => {
  const counts = new Map<AdMoment, number>()
  return [
    [
      'GET',
      '/ads/reports/:moment',
      ({ reply, request }) => {
        const moment = found([fieldsOf(request).text('moment')].filter(isMoment))
        counts.set(moment, (counts.get(moment) ?? 0) + 1)
        // A reply from a cache would never reach the counter, so it must not be stored.
        return reply.code(204).header('Cache-Control', 'no-store').send()
      },
    ],
    [
      'GET',
      `${LOCAL_LEAGUE.sitePath}/ads`,
      ({ reply }) => {
        // Events without a report still get a line, with 0.
        const paragraphs = Object.keys(MOMENTS)
          .filter(isMoment)
          .map((moment) => `${MOMENTS[moment]}: ${counts.get(moment) ?? 0}`)
        return reply.type('text/html').send(writePage({ paragraphs, title: 'Ad results' }))
      },
    ],
  ]
}
