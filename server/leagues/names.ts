import { LeagueRuleError } from './LeagueRuleError'

/** For leagues and teams, the app's forms describe the same rules. */
const RULES = {
  league: {
    id: 'leagueName',
    what: 'a name for your league',
    longest: 20,
    allowed: /^[\p{L}\p{M}\p{N} ]+$/u,
    allows: 'letters and numbers',
  },
  team: {
    id: 'teamName',
    what: 'a name for your team',
    longest: 20,
    allowed: /^[\p{L}\p{M}\p{N} ]+$/u,
    allows: 'letters and numbers',
  },
  manager: {
    id: 'userDisplayName',
    what: 'a display name',
    longest: 30,
    allowed: /^[\p{L}\p{M}\p{N} .'’-]+$/u,
    allows: 'letters, numbers, hyphens and apostrophes',
  },
} as const

/** Refusals have the id of the form field. */
export const checkName = (name: string, of: keyof typeof RULES): string => {
  const { allowed, allows, id, longest, what } = RULES[of]
  const trimmed = name.trim()
  if (trimmed === '') throw new LeagueRuleError(id, `Enter ${what}.`)
  if (trimmed.length > longest) {
    throw new LeagueRuleError(id, `Use at most ${longest} characters.`)
  }
  if (!allowed.test(trimmed)) throw new LeagueRuleError(id, `Use only ${allows}.`)
  return trimmed
}

/** Name of a team whose manager hasn't chosen one, such as "Team Robin". */
export const firstTeamName = (manager: string, place: number) => {
  const [firstName = ''] = manager.trim().split(/[^\p{L}\p{M}]+/u)
  return `Team ${firstName || place}`.slice(0, RULES.team.longest)
}
