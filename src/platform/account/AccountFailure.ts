/** Error code if the service didn't answer. */
export const NO_REPLY = '500026'

/** The error of a failed account operation. `message` is the service's JSON answer, if any. */
export class AccountFailure extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message)
  }
}
