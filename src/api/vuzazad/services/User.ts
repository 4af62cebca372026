/*
 * Loads the user and the user's leagues, and stores the order of those leagues. The loads call
 * `getRequest` directly because the methods of `endpoints` don't pass on `resetCache`.
 */
import type { AuthToken } from '@/auth/authToken'
import { multipartForm } from '@/platform/network/multipartForm'
import { getRequest } from '../request'
import { endpoints, type Maybe, type ServiceRequest } from './endpoint'

const { post } = endpoints('v2')

interface LeaguesRequest
  extends ServiceRequest<Maybe<{ readonly cb: number; readonly previousGame: 1 }>> {
  readonly resetCache?: boolean | undefined
}

export const User = {
  leagues: (request: LeaguesRequest) =>
    getRequest({ apiEndpoint: 'user/leagues', apiVersion: 'v2', ...request }),
  user: ({ userToken }: { readonly userToken?: AuthToken | undefined }) =>
    getRequest({ apiEndpoint: 'user', apiVersion: 'v2', resetCache: true, userToken }),
  editleaguesorder: post<{ readonly leaguesOrder: string }>('user/editleaguesorder', {
    // The order goes in the form alone. A shape with its own query must leave out what the body
    // already carries.
    query: ({ leaguesOrder: _inForm, ...others }) => others,
    body: ({ leaguesOrder }) => multipartForm({ leaguesOrder }),
  }),
}
