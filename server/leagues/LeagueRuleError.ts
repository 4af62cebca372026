export interface Refusal {
  readonly id: string
  readonly message: string
}

/** A change that a league's rules forbid; `message` can be shown to the user. */
export class LeagueRuleError extends Error {
  override readonly name = 'LeagueRuleError'

  constructor(
    readonly id: string,
    message: string,
    /** Further refusals, if several changes were sent together. */
    readonly others: readonly Refusal[] = [],
  ) {
    super(message)
  }
}
