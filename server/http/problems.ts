/*
 * Turns any error of a request into a status and a body in the format that its path calls for.
 * `sendFailure` has `problemOf` reduce the error to one common shape, then picks the format by the
 * start of the path. The error itself goes along, since some formats add its further faults or its
 * own reply.
 */
import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify'
import { AccountError } from '../accounts/AccountError'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { type Fault, RequestError } from './RequestError'

/** What went wrong, before it gets the backend's own error format. */
type Problem = Pick<RequestError, 'status' | 'id' | 'message' | 'pointer'>

/**
 * A broken rule that isn't listed here gets status 400.
 */
const STATUS_OF_RULE = new Map([
  ['notSignedIn', 401],
  ['notYourTeam', 403],
  ['notCommissioner', 403],
  ['notAMember', 403],
  ['leagueId', 404],
  ['teamNotFound', 404],
  ['messageNotFound', 404],
])

const UNREADABLE = { id: 'badRequest', message: 'The request couldn’t be read.' }

/** Requests that the server framework refuses, by status. */
const REFUSALS: Readonly<Record<number, Pick<Problem, 'id' | 'message'>>> = {
  403: { id: 'forbidden', message: 'This address leads outside of the app.' },
  413: { id: 'tooLarge', message: 'This is too large to send.' },
  415: { id: 'wrongContentType', message: 'The request has a content type that is not read here.' },
}

export const SERVER_FAULT = {
  status: 500,
  id: 'serverFault',
  message: 'Something went wrong on our end. Please try again.',
}

/**
 * An error without a status counts as 500. Others outside of 400 to 499 become 500 as well, so 503
 * is sent as 500; a 404 keeps its status but gets the text of `UNREADABLE`.
 */
const refusalOf = ({ statusCode = 500 }: Partial<FastifyError>) =>
  statusCode >= 400 && statusCode < 500
    ? { status: statusCode, ...(REFUSALS[statusCode] ?? UNREADABLE) }
    : SERVER_FAULT

/**
 * Only the app's own errors keep their message. The text of any other error is replaced by a fixed
 * one, so that no internals reach the user.
 */
const problemOf = (error: Error): Problem => {
  if (error instanceof RequestError) return error
  const { message } = error
  if (error instanceof LeagueRuleError) {
    return { status: STATUS_OF_RULE.get(error.id) ?? 400, id: error.id, message, pointer: '' }
  }
  return { pointer: '', ...refusalOf(error) }
}

/**
 * The main problem comes first, as apps may show just one.
 */
const faultsOf = (problem: Problem, error: Error): readonly Fault[] =>
  error instanceof LeagueRuleError || error instanceof RequestError
    ? [problem, ...error.others]
    : [problem]

type Form = (problem: Problem, error: Error) => object

/** Path prefix → the error format of its backend. The others use `plainForm`. */
const FORMS: readonly { readonly under: string; readonly form: Form }[] = [
  {
    under: '/v2/',
    form: (problem, error) => ({
      errors: faultsOf(problem, error).map(({ id, message }) => ({
        id,
        messageStringId: id,
        message,
      })),
    }),
  },
  {
    under: '/v3/',
    form: (problem, error) => ({
      errors: faultsOf(problem, error).map(({ id, message, pointer }) => ({
        title: id,
        detail: message,
        // Errors without a source concern the whole request.
        ...(pointer && { source: { pointer } }),
      })),
    }),
  },
  {
    under: '/play/',
    form: ({ id, message }) => ({ errorReason: id, message }),
  },
  // Sign-ins with a TV provider. The app repeats its request while `status` says that nobody has
  // signed in yet.
  {
    under: '/api/',
    form: ({ status, id, message }) => ({ status, details: id, message }),
  },
  {
    under: '/accounts/',
    // Status 403 becomes error code 403000. The account error's own reply is spread last, so its
    // fields win over these.
    form: ({ status, id, message }, error) => ({
      errorCode: status * 1000,
      errorMessage: id,
      errorDetails: message,
      ...(error instanceof AccountError && error.reply),
    }),
  },
]

const plainForm: Form = ({ id, message }) => ({ id, message })

export const sendFailure = (error: Error, request: FastifyRequest, reply: FastifyReply) => {
  const problem = problemOf(error)
  // Refused requests are answered without an error in the log.
  if (problem.status === 500) request.log.error(error)
  const form = FORMS.find(({ under }) => request.url.startsWith(under))?.form ?? plainForm
  return reply.status(problem.status).send(form(problem, error))
}
