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
    /** Name or path of the invalid field. */
    readonly pointer = '',
    /** Further faults of the same request. */
    readonly others: readonly Fault[] = [],
  ) {
    super(message)
  }
}
