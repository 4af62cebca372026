import { LeagueRuleError } from '../leagues/LeagueRuleError'

/** Id of the rule that refused the change, or "done". */
export const outcome = (change: () => unknown) => {
  try {
    change()
    return 'done'
  } catch (error) {
    if (error instanceof LeagueRuleError) return error.id
    throw error
  }
}
