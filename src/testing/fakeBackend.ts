/*
 * Answers the app's requests by endpoint and makes stores with a signed-in user. The `httpRequest`
 * mock is reset before each test, so answers set with `backend` don't last into the next one.
 * `holdBack` wraps whatever `backend` has installed and must therefore come after it; a later call
 * to `backend` replaces both. `askedEndpoints` and `requests` read the mock's own list of calls.
 */
import { applyMiddleware, createStore, isAction, type Middleware } from 'redux'
import { thunk } from 'redux-thunk'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { httpRequest } from '@/platform/network/http'
import { userActions } from '@/store/actionTypes/user'
import { rootReducer } from '@/store/rootReducer'
import type { AppAction, AppDispatch, RootState } from '@/store/types'

const send = jest.mocked(httpRequest)

interface Refusal {
  readonly status: number
  readonly body: object
}

/** A reply’s body, its status or both. An `Error` means that no reply comes. */
type Answer = object | number | Refusal | Error

type Answers = Readonly<Record<string, Answer | ((query: URLSearchParams) => Answer)>>

/**
 * Both members are needed: a body that has just a `status` is sent whole, as a 200 reply.
 */
const isRefusal = (answer: object): answer is Refusal => 'status' in answer && 'body' in answer

const replyOf = (answer: Exclude<Answer, Error>): Refusal => {
  if (typeof answer === 'number') return { status: answer, body: { errors: [] } }
  return isRefusal(answer) ? answer : { status: 200, body: answer }
}

/**
 * Drops the leading slash and a version in front: `/v3/league/settings` and `/league/settings`
 * both become `league/settings`.
 */
const endpointOf = (url: string) => new URL(url).pathname.replace(/^(\/v[23])?\//, '')

beforeEach(() => {
  send.mockReset()
  VuzazadConfig.register({ apiPath: 'http://league.test', appKey: 'key' })
  QORAPIConfig.register({
    baseUrl: 'http://league.test',
    getAuthToken: async () => ({ accessToken: 'token' }),
  })
})

/** Sets the answers of these endpoints. All others answer with 404. */
export const backend = (answers: Answers) =>
  send.mockImplementation(async (url) => {
    // The query plays no part in the lookup; an answer that depends on it has to be a function.
    const found = answers[endpointOf(url)] ?? 404
    const answer = typeof found === 'function' ? found(new URL(url).searchParams) : found
    if (answer instanceof Error) throw answer
    const { status, body } = replyOf(answer)
    const headers = { get: () => null }
    return { status, url, headers, json: async () => body, text: async () => JSON.stringify(body) }
  })

/** Holds back an endpoint's replies until the returned function is called. */
export const holdBack = (endpoint: string) => {
  // Taken before the mock is replaced below. Looked up later, it would be the wrapper itself,
  // which would then call itself without end.
  const answer = send.getMockImplementation()
  let release = (): void => undefined
  const held = new Promise<void>((resolve) => {
    release = resolve
  })
  send.mockImplementation(async (url, options) => {
    // This matches any part of the URL, so `league` also holds back `league/settings`. After the
    // release, further requests pass without waiting.
    if (url.includes(endpoint)) await held
    if (!answer) throw new Error('Nobody answers')
    return answer(url, options)
  })
  return () => release()
}

export const askedEndpoints = () => send.mock.calls.map(([url]) => endpointOf(url))

/** Endpoint and query of each request so far, without the app’s key. */
export const requests = () =>
  send.mock.calls.map(([url]) => {
    const query = new URL(url).searchParams
    query.delete('appKey')
    return `${endpointOf(url)}?${decodeURIComponent(query.toString())}`
  })

/** A store with a signed-in user. `actions` lists what has been dispatched since the sign-in. */
export const openStore = (userId = '1') => {
  const actions: AppAction[] = []
  const record: Middleware = () => (next) => (action) => {
    if (isAction(action)) actions.push(action)
    return next(action)
  }
  // `record` comes after `thunk`, so it sees the actions that thunks dispatch but not the thunks
  // themselves.
  const store = createStore(rootReducer, applyMiddleware<AppDispatch, RootState>(thunk, record))
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  actions.pop()
  return { ...store, actions, types: () => actions.map(({ type }) => type) }
}
