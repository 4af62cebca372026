/*
 * Turns a named reason for a refusal into an error that carries both an HTTP status and the reply
 * for the app. The table gives each reason its code, status and text, and the constructor looks
 * them up, so callers name just the reason.
 */
import { RequestError } from '../http/RequestError'

/**
 * Two reasons may share a code: `noSession` and `endedByPassword` both send 403005 and differ only
 * in their text.
 */
const ACCOUNT_ERRORS = {
  wrongKey: [400093, 400, 'This app is not known to the account service.'],
  invalidValue: [400006, 400, 'This value isn’t valid.'],
  invalidFields: [400009, 400, 'Check your details and try again.'],
  noSession: [403005, 403, 'Sign in again.'],
  endedByPassword: [403005, 403, 'Your password has changed. Sign in with your new one.'],
  wrongPassword: [403042, 403, 'That email or password isn’t right. Please try again.'],
  formerPassword: [403042, 403, 'Your password has already changed. Enter your new one here.'],
  emailInUse: [403043, 403, 'There’s already an account with this email. Sign in instead.'],
  tooYoung: [403044, 403, 'You’re not old enough to create an account.'],
  endedLink: [
    403025,
    403,
    'This link has expired or was already used. Ask for a new one when you sign in.',
  ],
  unfinished: [206001, 400, 'Finish signing up first.'],
} as const satisfies Record<string, readonly [code: number, status: number, details: string]>

/** A refusal by the account service, with the error code that the app expects. */
export class AccountError extends RequestError {
  override readonly name = 'AccountError'
  readonly reply: object

  constructor(reason: keyof typeof ACCOUNT_ERRORS, more: object = {}) {
    const [errorCode, status, errorDetails] = ACCOUNT_ERRORS[reason]
    super(status, reason, errorDetails)
    // `more` comes last, so a caller can add members or replace the general `errorDetails` with a
    // more exact text.
    this.reply = { errorCode, errorDetails, ...more }
  }
}
