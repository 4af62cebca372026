import { createSeason } from '../season/season'
import { createLeagues } from './leagues'
import { CHAMPION, FOUNDER, NEWCOMER } from './owners'

const leagues = createLeagues(createSeason({ clock: () => Date.UTC(2026, 9, 25, 22) }))
const { userId } = FOUNDER

const openFull = () => {
  const { id: leagueId, password } = leagues.createLeague({
    userId,
    name: 'Revolving',
    maxTeams: 6,
  })
  const join = (joining: string, teamId?: string) =>
    leagues.joinLeague({ leagueId, teamId, userId: joining, password: password ?? '' })
  for (const one of ['1010', '1011', '1012', '1013', '1014']) join(one)
  return { join, league: leagues.league(leagueId), leagueId }
}

test('after teams have been removed and others have joined, every team plays once a week', () => {
  const { join, league, leagueId } = openFull()
  leagues.removeTeams({ leagueId, userId, teamIds: ['2', '5'] })
  const maxTeams = new Map([['maxTeams', '6']])
  leagues.editSettings({ leagueId, userId, edits: maxTeams })
  join(CHAMPION.userId)
  join(NEWCOMER.userId)

  const teamIds = league.teams.map(({ id }) => id).sort()
  expect(new Set(teamIds).size).toBe(6)
  const week = league.calendar.startWeek
  const playing = leagues
    .matchups(leagueId, week)
    .flatMap(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId])
  expect(playing.sort()).toEqual(teamIds)
})

test('a team keeps its id and name for its new manager, and nobody else can take it over', () => {
  const { join, league, leagueId } = openFull()
  const [, abandoned] = league.teams
  if (!abandoned) throw new Error('The league is empty')
  const { id: teamId, name, ownerUserId: managerUserId } = abandoned
  leagues.removeManager({ leagueId, userId, teamId, managerUserId })
  join(NEWCOMER.userId, teamId)
  expect(leagues.teamOf(leagueId, NEWCOMER.userId)).toMatchObject({ id: teamId, name })
  expect(() => join(CHAMPION.userId, teamId)).toThrow('taken over this team')
})
