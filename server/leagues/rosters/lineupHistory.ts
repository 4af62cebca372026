import type { LeagueTeam, Roster } from '../types'

const areSame = <Value>(one: Readonly<Record<string, Value>>, other: typeof one) =>
  Object.keys({ ...one, ...other }).every((key) => one[key] === other[key])

const lineupsOf = ({ lineupsAhead = {}, rosters }: LeagueTeam) => ({
  lineupsAhead,
  rosters: { ...rosters },
})

/** The team's lineups since the manager began to change this week's, if nothing else has changed. */
const recentLineups = (team: LeagueTeam, week: number) => {
  const now = lineupsOf(team)
  const { states = [], week: latest } = team.lineupHistory ?? {}
  const left = states.at(-1)
  const isUntouched =
    latest === week && left?.lineupsAhead === now.lineupsAhead && areSame(left.rosters, now.rosters)
  return isUntouched ? states : [now]
}

/**
 * Changes one week's lineup. If the manager returns to an earlier one, all weeks get back what they
 * had then: a player who is moved and moved back counts as never moved.
 */
export const changeLineup = (
  team: LeagueTeam,
  week: number,
  lineup: Roster,
  change: () => void,
) => {
  const states = recentLineups(team, week)
  const index = states
    .slice(0, -1)
    .findLastIndex(({ rosters }) => areSame(rosters[week] ?? {}, lineup))
  const earlier = states[index]
  if (earlier) {
    Object.assign(team.rosters, earlier.rosters)
    team.lineupsAhead = earlier.lineupsAhead
    team.lineupHistory = { states: states.slice(0, index + 1), week }
  } else {
    change()
    team.lineupHistory = { states: [...states, lineupsOf(team)], week }
  }
}
