import assert from 'node:assert/strict'
import type { OpenLeague } from './league'

/** Somebody's team in one of his leagues, as the league itself has it. */
export const ownTeam = ({ leagues }: OpenLeague, email: string, leagueName: string) => {
  const userId = leagues.people.find((person) => person.email === email)?.userId ?? ''
  const league = leagues.leaguesOf(userId).find(({ name }) => name === leagueName)
  const team = league && leagues.teamOf(league.id, userId)
  assert.ok(team)
  return { league, team }
}
