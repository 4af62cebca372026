import type { FastifyError } from 'fastify'
import { AccountError } from '../accounts/AccountError'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { RequestError } from './RequestError'

/** What went wrong, before it takes the form that the asked backend gives to it. */
type Problem = Pick<RequestError, 'status' | 'id' | 'message' | 'pointer'>

const STATUS_OF_RULE: Readonly<Record<string, number>> = {
  notSignedIn: 401,
  notYourTeam: 403,
  notAMember: 403,
  leagueNotFound: 404,
  teamNotFound: 404,
  messageNotFound: 404,
}

const REFUSALS: Readonly<Record<number, Pick<Problem, 'id' | 'message'>>> = {
  400: { id: 'badRequest', message: 'The request could not be read.' },
  413: { id: 'tooLarge', message: 'The request is too large.' },
  415: { id: 'wrongContentType', message: 'The request has a content type that is not read here.' },
}

const SERVER_FAULT = { status: 500, id: 'serverFault', message: 'The league has a fault.' }

const refusalOf = ({ statusCode = 500 }: Partial<FastifyError>) => {
  const refusal = REFUSALS[statusCode]
  return refusal ? { status: statusCode, ...refusal } : SERVER_FAULT
}

const problemOf = (error: Error): Problem => {
  if (error instanceof RequestError) return error
  const { message } = error
  if (error instanceof LeagueRuleError) {
    return { status: STATUS_OF_RULE[error.id] ?? 400, id: error.id, message, pointer: '' }
  }
  return { pointer: '', ...refusalOf(error) }
}

const accountForm = (error: Error, { status, id, message }: Problem) => ({
  errorCode: status * 1000,
  errorMessage: id,
  errorDetails: message,
  ...(error instanceof AccountError && error.reply),
})

const FORMS = [
  {
    under: '/v2/',
    form: (_: Error, { id, message }: Problem) => ({
      errors: [{ id, messageStringId: id, message }],
    }),
  },
  {
    under: '/v3/',
    form: (_: Error, { id, message, pointer }: Problem) => ({
      errors: [{ source: { pointer }, title: id, detail: message }],
    }),
  },
  { under: '/accounts/', form: accountForm },
  { under: '/', form: (_: Error, { id, message }: Problem) => ({ id, message }) },
]

/** Status and body of a failed request, in the form of the backend that it went to. */
export const failureReply = (url: string, error: Error) => {
  const problem = problemOf(error)
  const { form } = FORMS.find(({ under }) => url.startsWith(under)) ?? { form: accountForm }
  return { status: problem.status, body: form(error, problem) }
}
