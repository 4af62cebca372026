import type { AuthToken } from '@/auth/authToken'

interface WithToken {
  readonly token: AuthToken
}

/**
 * Turns a client's operations into functions that take the token together with the parameters.
 * `usual` has default values for the parameters.
 */
export const questionsTo =
  <Api>(open: (access: { readonly authToken: AuthToken }) => Api) =>
  <Asked, Reply>(
    operationOf: (api: Api) => (this: Api, asked: Asked) => Promise<Reply>,
    usual?: Partial<Asked>,
  ) =>
  async (asked: Asked & WithToken): Promise<Reply> => {
    const api = open({ authToken: asked.token })
    return operationOf(api).call(api, { ...usual, ...asked })
  }

/** Makes `ask` return only the list in its reply; empty if there is no reply. */
export const listed =
  <Asked, Reply, Item>(
    ask: (asked: Asked) => Promise<Reply | null | undefined>,
    listOf: (reply: Reply) => readonly Item[],
  ) =>
  async (asked: Asked): Promise<readonly Item[]> => {
    const reply = await ask(asked)
    return reply ? listOf(reply) : []
  }

/** The parameters of a function made by `questionsTo` or `listed`. */
export type AskedBy<Question> = Question extends (asked: infer Asked) => unknown ? Asked : never
