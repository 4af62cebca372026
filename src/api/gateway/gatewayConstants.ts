import { environmentConfig } from '@/config/environment/environmentConfig'

/** The address in production. It doesn't depend on the environment that the app uses. */
export const apiProdPath = environmentConfig.production.pavixApiPath

export const METHOD_TYPES = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const
