import type { AuthToken } from '@/auth/authToken'

interface WithToken {
  readonly token: AuthToken
}

/**
 * Turns one of a client's operations into a function that takes the token together with the
 * parameters.
 */
export const requestTo =
  <Api, Params, Reply>(
    createApi: (access: { readonly authToken: AuthToken }) => Api,
    operationOf: (api: Api) => (this: Api, params: Params) => Promise<Reply>,
    defaults?: Partial<Params>,
  ) =>
  async (params: Params & WithToken): Promise<Reply> => {
    const api = createApi({ authToken: params.token })
    const given = Object.entries(params).filter(([, value]) => value !== undefined)
    return operationOf(api).call(api, { ...params, ...defaults, ...Object.fromEntries(given) })
  }

/** Makes the request return only the list in its reply; empty if there is no reply. */
export const listed =
  <Params, Reply, Item>(
    request: (params: Params) => Promise<Reply | null | undefined>,
    listOf: (reply: Reply) => readonly Item[],
  ) =>
  async (params: Params): Promise<readonly Item[]> => {
    const reply = await request(params)
    return reply ? listOf(reply) : []
  }
