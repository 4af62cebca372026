import { readdirSync } from 'node:fs'
import path from 'node:path'
import { ACCOUNT_CHANGES } from '@/platform/account/accountChanges'

const SERVICES = path.join(__dirname, '../../../src/api/vuzazad/services')

/** How a service makes its changes → the method of the request. */
const METHODS = {
  ...{ change: 'GET', patch: 'PATCH', post: 'POST', put: 'PUT', remove: 'DELETE' },
  tell: 'POST',
}

/** The app itself doesn't make these changes. */
const OF_OTHER_APPS = ['POST /v2/game/joinlivedraftlobbyleague', 'POST /v3/user/:userId/settings']

/** The endpoints of all changes that the app's services offer. */
export const offeredChanges = () => {
  const offered = ACCOUNT_CHANGES.map((operation) => `POST /accounts/${operation}`)
  const ignore = () => undefined
  const endpoints = (version: string) => ({
    ...{ get: ignore, getOpen: () => ignore },
    ...Object.fromEntries(
      Object.entries(METHODS).map(([maker, method]) => [
        maker,
        (template: string) => {
          offered.push(`${method} /${version}/${template.replace(/\{(\w+)\}/g, ':$1')}`)
        },
      ]),
    ),
  })
  jest.isolateModules(() => {
    jest.doMock('@/api/vuzazad/services/endpoint', () => ({ endpoints }))
    for (const file of readdirSync(SERVICES)) {
      if (!/^endpoint|\.test\./.test(file)) jest.requireActual(path.join(SERVICES, file))
    }
  })
  return offered.filter((endpoint) => !OF_OTHER_APPS.includes(endpoint))
}
