/** What a failed account operation rejects with; the message is the service's answer, often JSON. */
export class AccountFailure extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message)
  }
}
