/*
 * Goes through a random choice from the crowd and adds people who aren't members yet, until the
 * league is full or the choice runs out.
 */
import type { Random } from '../../season/random'
import { addTeam } from '../membership'
import { TEAM_NAMES } from '../plans'
import type { League } from '../types'
import type { Crowd } from './crowd'

/** Invented managers take all open places of the league. */
export const fillUp = (league: League, crowd: Crowd, random: Random) => {
  const names = random.shuffle(TEAM_NAMES)
  const members = new Set(league.teams.map(({ ownerUserId }) => ownerUserId))
  // Twice the league's size leaves spares for ids that are skipped.
  for (const userId of crowd.some(random, 2 * league.maxTeams)) {
    const person = crowd.person(userId)
    if (league.teams.length === league.maxTeams) return
    if (person && !members.has(userId)) addTeam(league, person, names[league.teams.length])
  }
}
