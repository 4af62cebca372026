/*
 * Tells a user's app which celebration to show after a finished week, and records that the user
 * has seen it. Both handlers need a signed-in user and share one `celebrations` object, so an
 * event confirmed by the POST is no longer returned by the GET unless `forceAnimation` is set. The
 * event name doubles as the ID that the app sends back.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { fieldsOf, originOf } from '../http/fields'
import type { Route } from '../http/routes'
import type { Callers } from '../identity/callers'
import type { Leagues } from '../leagues/contract'
import type { Season } from '../season/types'
import { type Celebration, createCelebrations } from './celebrations'

interface CelebrationCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

/**
 * The farewell is always the last button. A celebration with advice gets a primary advice button
 * and "NOT NOW" as plain text; one without gets a single primary "ENJOY IT". A celebration's own
 * `farewell` replaces either default, as "UNTIL NEXT YEAR" does.
 */
const buttonsOf = (
  { advice, farewell = advice ? 'NOT NOW' : 'ENJOY IT' }: Celebration,
  origin: string,
) => [
  ...(advice
    ? [
        {
          clickUrl: `${origin}${LOCAL_LEAGUE.sitePath}/${advice.page}`,
          style: 'primary',
          text: advice.text,
        },
      ]
    : []),
  { clickUrl: '', style: advice ? 'text' : 'primary', text: farewell },
]

export const createCelebrationRoutes = (
  season: Season,
  leagues: Leagues,
  callers: Callers,
): readonly Route<CelebrationCall>[] => {
  // Has to be created outside the handlers: what users have seen is held in this object's memory,
  // so a new one per request would forget every confirmation.
  const celebrations = createCelebrations(season, leagues)

  return [
    [
      'GET',
      '/v1/animation',
      ({ request }) => {
        const fields = fieldsOf(request)
        const [leagueId, isForced] = [fields.text('leagueId'), fields.flag('forceAnimation')]
        const { userId } = callers.requireUser(request)
        const celebration = celebrations.pending(userId, leagueId, isForced)
        if (!celebration) return { status: 'none' }
        const { color, event, text, title } = celebration
        const origin = originOf(request)
        return {
          status: 'success',
          celebrationId: event,
          celebrationEventType: event,
          animation: {
            assetUrl: '',
            buttons: buttonsOf(celebration, origin),
            color,
            name: event.toLowerCase(),
            sponsor: '',
            staticImageUrl: '',
            text,
            title,
            trackingPixelUrl: '',
            weight: 1,
          },
        }
      },
    ],
    [
      'POST',
      '/v1/animationConfirm',
      ({ request }) => {
        const fields = fieldsOf(request)
        const { userId } = callers.requireUser(request)
        celebrations.confirm(userId, fields.text('leagueId'), fields.text('celebration'))
        return { status: 'success' }
      },
    ],
  ]
}
