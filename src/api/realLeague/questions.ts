import type { AuthToken } from '@/auth/authToken'

interface WithToken {
  readonly token: AuthToken
}

/**
 * Turns the operations of a family into questions. Each one opens the family anew for the owner
 * of the token; `usual` has the values that its caller may leave out.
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

/** The same question for the list in its reply; the list is empty when there is no reply. */
export const listed =
  <Asked, Reply, Item>(
    ask: (asked: Asked) => Promise<Reply | null | undefined>,
    listOf: (reply: Reply) => readonly Item[],
  ) =>
  async (asked: Asked): Promise<readonly Item[]> => {
    const reply = await ask(asked)
    return reply ? listOf(reply) : []
  }

/** What a question is asked with. */
export type AskedBy<Question> = Question extends (asked: infer Asked) => unknown ? Asked : never
