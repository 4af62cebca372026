export interface Fault {
  readonly id: string
  readonly message: string
  readonly pointer?: string
}

/** A request that can't be fulfilled; `message` can be shown to the user. */
export class RequestError extends Error {
  override readonly name: string = 'RequestError'

  constructor(
    readonly status: number,
    readonly id: string,
    message: string,
    /** The member of the request that is at fault. */
    readonly pointer = '',
    /** What else is wrong with it. */
    readonly others: readonly Fault[] = [],
  ) {
    super(message)
  }
}
