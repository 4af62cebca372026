/** A change that a league's rules forbid; `message` can be shown to the user. */
export class LeagueRuleError extends Error {
  override readonly name = 'LeagueRuleError'

  constructor(
    readonly id: string,
    message: string,
  ) {
    super(message)
  }
}
