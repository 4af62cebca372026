import { LeagueRuleError } from './LeagueRuleError'

/** What the screens promise of each kind of name. */
const RULES = {
  league: { what: 'a name for your league', longest: 50, allowed: /./u, allows: '' },
  team: {
    what: 'a name for your team',
    longest: 20,
    allowed: /^[\p{L}\p{M}\p{N} ]+$/u,
    allows: 'letters and numbers',
  },
  manager: {
    what: 'a display name',
    longest: 30,
    allowed: /^[\p{L}\p{M}\p{N} .'’-]+$/u,
    allows: 'letters, numbers, hyphens and apostrophes',
  },
} as const

export const checkName = (name: string, of: keyof typeof RULES): string => {
  const { allowed, allows, longest, what } = RULES[of]
  const trimmed = name.trim()
  if (trimmed === '') throw new LeagueRuleError('nameMissing', `Enter ${what}.`)
  if (trimmed.length > longest) {
    throw new LeagueRuleError('nameTooLong', `Use at most ${longest} characters.`)
  }
  if (!allowed.test(trimmed)) throw new LeagueRuleError('nameUnfit', `Use only ${allows}.`)
  return trimmed
}

/** For who joins without naming his team: "Team Robin". */
export const firstTeamName = (manager: string, place: number) => {
  const [firstName = ''] = manager.trim().split(/[^\p{L}\p{M}]+/u)
  return `Team ${firstName || place}`.slice(0, RULES.team.longest)
}
