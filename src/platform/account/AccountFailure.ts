/** The code of a failure without any answer of the service. */
export const NO_REPLY = '500026'

/** What a failed account operation rejects with; the message is the service's answer, often JSON. */
export class AccountFailure extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message)
  }
}
