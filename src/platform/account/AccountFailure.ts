/** Error code if the service didn't answer. */
export const NO_REPLY = '500026'

/** The error of a failed account operation. The message is the service's answer, often JSON. */
export class AccountFailure extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message)
  }
}
