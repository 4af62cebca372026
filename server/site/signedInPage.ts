/*
 * Puts a page behind a sign-in that works without cookies. A GET shows the fields for email and
 * password. A POST identifies the user by these or by a session token from a hidden field, then
 * lets the page's own answer function create the content. That function gets writeForm, which puts
 * the token into the next form, so the user stays signed in from one form to the next.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { AccountError } from '../accounts/AccountError'
import type { Accounts } from '../accounts/accounts'
import { textIn } from '../http/forms'
import type { Route } from '../http/routes'
import type { League } from '../leagues/types'
import { escapeHtml, type SitePage, writePage, writeSignIn } from './sitePages'

export interface PageCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

/** Makes a form whose sender stays signed in. */
export type WriteForm = (content: string) => string

/** A form's buttons for choosing one of the user's leagues. */
export const writeLeagueChoice = (leagues: readonly Pick<League, 'id' | 'name'>[]) =>
  leagues
    .map(
      ({ id, name }) =>
        `<button class="main-button" type="submit" name="league" value="${escapeHtml(id)}">${escapeHtml(name)}</button>`,
    )
    .join('\n          ')

interface PageForUsers extends Pick<SitePage, 'script' | 'title'> {
  readonly path: string
  /** Shown above the sign-in. */
  readonly words: string
  /**
   * Runs only after the user is identified. The form is the raw body of the request, so on the
   * first call it contains the sign-in fields and none of the page's own.
   */
  readonly answer: (userId: string, form: unknown, writeForm: WriteForm) => SitePage
}

/** Routes of a page that users have to sign in for. */
export const createSignedInPage = (
  accounts: Accounts,
  { answer, path, title, words, ...look }: PageForUsers,
): readonly Route<PageCall>[] => {
  const writeEntry = (email = '', refusal = '') =>
    writePage({
      ...look,
      title,
      paragraphs: [words],
      form: `<form method="post" enctype="multipart/form-data" novalidate>
          ${writeSignIn(email, refusal)}
          <button class="main-button" type="submit">Sign in</button>
        </form>`,
    })

  // A session token takes precedence over email and password. Only a sign-in with a password
  // begins a new session; later forms carry the same token on.
  const identify = async (form: unknown) => {
    const held = textIn(form, 'session')
    if (held) return { account: accounts.sessionOf(held).account, token: held }
    const account = await accounts.signIn(textIn(form, 'email'), textIn(form, 'password'))
    return { account, token: accounts.sessionInfoOf(accounts.beginSession(account)).token }
  }

  const answerForm = async ({ reply, request: { body } }: PageCall) => {
    // The page contains the user's session.
    reply.type('text/html').header('Cache-Control', 'no-store')
    try {
      // The await has to stay inside the try, or a refused sign-in would skip the catch below.
      const { account, token } = await identify(body)
      const writeForm: WriteForm = (
        content,
      ) => `<form method="post" enctype="multipart/form-data" novalidate>
          <input type="hidden" name="session" value="${escapeHtml(token)}" />
          ${content}
        </form>`
      return reply.send(writePage(answer(account.person.userId, body, writeForm)))
    } catch (error) {
      // An AccountError leads back to the sign-in with its message and the email already filled
      // in, even if the answer function threw it. Other errors are left to the server.
      if (!(error instanceof AccountError)) throw error
      return reply.code(403).send(writeEntry(textIn(body, 'email'), error.message))
    }
  }

  return [
    ['GET', path, ({ reply }) => reply.type('text/html').send(writeEntry())],
    ['POST', path, answerForm],
  ]
}
