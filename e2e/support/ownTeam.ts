import assert from 'node:assert/strict'
import type { OpenLeague } from './league'

/** A user's team in one of their leagues, from the server's data. */
export const ownTeam = ({ leagues }: OpenLeague, email: string, leagueName: string) => {
  const userId = leagues.people.find((person) => person.email === email)?.userId ?? ''
  const league = leagues.leaguesOf(userId).find(({ name }) => name === leagueName)
  const team = league && leagues.teamOf(league.id, userId)
  assert.ok(team)
  return { league, team }
}
