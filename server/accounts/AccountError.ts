import { RequestError } from '../http/RequestError'

const ACCOUNT_ERRORS = {
  wrongKey: [400093, 400, 'This app is not known to the account service.'],
  invalidValue: [400006, 400, 'This value is not valid.'],
  invalidFields: [400009, 400, 'Some fields are not valid.'],
  noSession: [403005, 403, 'Sign in again.'],
  wrongPassword: [403042, 403, 'The e-mail or the password is not right.'],
  emailInUse: [403043, 403, 'An account with this e-mail exists.'],
  tooYoung: [403044, 403, 'You are too young for an account of your own.'],
  unknownEmail: [403047, 403, 'There is no account with this e-mail.'],
  unfinished: [206001, 400, 'The registration is not finished.'],
} as const satisfies Record<string, readonly [code: number, status: number, details: string]>

/** A refusal of the account service, with the code that the app knows it by. */
export class AccountError extends RequestError {
  override readonly name = 'AccountError'
  readonly reply: object

  constructor(reason: keyof typeof ACCOUNT_ERRORS, more: object = {}) {
    const [errorCode, status, errorDetails] = ACCOUNT_ERRORS[reason]
    super(status, reason, errorDetails)
    this.reply = { errorCode, errorDetails, ...more }
  }
}
