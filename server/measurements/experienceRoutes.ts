import type { FastifyRequest } from 'fastify'
import { isRecord } from '@/util/values'
import { bodyOf } from '../http/fields'
import type { Route } from '../http/routes'

/** Place in the app → the variant that all users get there. */
const EXPERIENCES: Readonly<Record<string, object>> = {
  qor_vuzazad_watch_live_home_cta: { experienceType: 'B' },
}

const namesIn = ({ locations }: Readonly<Record<string, unknown>>) =>
  (Array.isArray(locations) ? locations : []).filter(isRecord).map(({ name }) => name)

/** Stands in for the A/B testing service. */
export const EXPERIENCE_ROUTES: readonly Route<FastifyRequest>[] = [
  [
    'POST',
    '/experiences',
    (request) => {
      const names = namesIn(bodyOf(request))
      return Object.fromEntries(
        Object.entries(EXPERIENCES)
          .filter(([name]) => names.includes(name))
          .map(([name, experience]) => [name, JSON.stringify(experience)]),
      )
    },
  ],
]
