import { DAY } from '@/util/durations'
import { createSeason } from '../../season/season'
import { outcome } from '../../testing/outcome'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import { BENCH } from '../rosters/slots'
import { isUndroppable } from '../rosters/undroppable'
import type { League, LeagueTeam } from '../types'

const TUESDAY_EVENING = { week: 8, day: 'Tuesday', time: '20:00' } as const
const KICKER = '7'

const open = (waiverType: string) => {
  const clock = { now: Date.UTC(2026, 9, 27, 22) }
  const season = createSeason({ clock: () => clock.now, start: TUESDAY_EVENING })
  const leagues = createLeagues(season)
  const league = leagues
    .leaguesOf(MAIN_USER.userId)
    .find(({ isDrafted, settings }) => isDrafted && settings.waiverType === waiverType)
  if (!league) throw new Error(`No league has the waivers "${waiverType}"`)
  const wait = (days: number) => {
    clock.now += days * DAY
    leagues.settle()
  }
  return { league, leagues, season, wait }
}

const actOf = ({ id: leagueId }: League, { id: teamId, ownerUserId: userId }: LeagueTeam) => ({
  leagueId,
  teamId,
  userId,
})

const playersIn = (team: LeagueTeam, slotId: string) =>
  Object.entries(team.rosters[8] ?? {}).flatMap(([id, taken]) => (taken === slotId ? id : []))

test.each([
  ['standings', 'the team that is lower in the standings', [100, 100]],
  ['season budget', 'the higher offer', [70, 70]],
  ['week budget', 'the higher offer', [70, 100]],
])('with the waiver type "%s", a player goes to %s', (waiverType, _, budgets) => {
  const { league, leagues, wait } = open(waiverType)
  league.settings.undroppableList = '0'
  const [leader, dropping, ...others] = leagues
    .standings(league.id)
    .flatMap(({ teamId }) => leagues.team(league.id, teamId))
  const last = others.at(-1)
  // Invented managers only claim players to replace one of the same position on the bench. None
  // has a kicker there, so only the two teams below claim this one.
  const [kicker = ''] = dropping ? playersIn(dropping, KICKER) : []
  if (!leader || !dropping || !last) throw new Error('The league has too few teams')

  leagues.dropPlayer({ ...actOf(league, dropping), dropPlayerId: kicker })
  const claim = (team: LeagueTeam, budget: number) => {
    const [dropPlayerId = null] = playersIn(team, BENCH)
    leagues.claimPlayer({ ...actOf(league, team), addPlayerId: kicker, budget, dropPlayerId })
  }
  claim(leader, 30)
  claim(last, 20)
  wait(1)
  const winner = waiverType === 'standings' ? last : leader
  expect(leagues.ownerOf(league.id, kicker)).toBe(winner.id)
  const left = winner.waiverBudget
  wait(6)
  expect([left, winner.waiverBudget]).toEqual(budgets)
})

test.each([
  ['still wins', 'left the team', false],
  ['loses', 'been replaced', true],
])('a claim %s if the player to drop has %s', (_outcome, _change, isReplaced) => {
  const { league, leagues, season, wait } = open('season budget')
  league.settings.undroppableList = '0'
  const [team, other] = league.teams
  const [kicker = ''] = other ? playersIn(other, KICKER) : []
  if (!team || !other) throw new Error('The league has too few teams')
  const [dropPlayerId = ''] = playersIn(team, BENCH)
  const act = actOf(league, team)
  leagues.dropPlayer({ ...actOf(league, other), dropPlayerId: kicker })
  leagues.claimPlayer({ ...act, addPlayerId: kicker, budget: 50, dropPlayerId })

  leagues.dropPlayer({ ...act, dropPlayerId })
  const addPlayerId = leagues
    .freeAgents(league.id, 8)
    .find((id) => (league.waivers[id] ?? 0) <= season.now())
  if (isReplaced) leagues.addPlayer({ ...act, addPlayerId: addPlayerId ?? '' })
  wait(1)
  expect(leagues.ownerOf(league.id, kicker)).toBe(isReplaced ? null : team.id)
})

test('stars can’t be dropped if the league forbids it, and adds are limited', () => {
  const { league, leagues, season } = open('season budget')
  const starOf = ({ rosters }: LeagueTeam) =>
    Object.keys(rosters[8] ?? {}).find((id) => {
      const player = season.player(id)
      return player && isUndroppable(player)
    })
  const team = league.teams.find(starOf)
  if (!team) throw new Error('Nobody has a star')
  const act = actOf(league, team)
  const dropStar = () => leagues.dropPlayer({ ...act, dropPlayerId: starOf(team) ?? '' })
  expect(outcome(dropStar)).toBe('playerUndroppable')
  league.settings.undroppableList = '0'
  expect(outcome(dropStar)).toBe('done')

  league.settings.maxPlayerAddsWeek = '2'
  const add = () => {
    const [dropPlayerId = ''] = playersIn(team, BENCH)
    const addPlayerId = leagues
      .freeAgents(league.id, 8)
      .find((id) => (league.waivers[id] ?? 0) <= season.now())
    return outcome(() =>
      leagues.addPlayer({ ...act, addPlayerId: addPlayerId ?? '', dropPlayerIds: [dropPlayerId] }),
    )
  }
  expect([add(), add(), add()]).toEqual(['done', 'done', 'maxPlayerAddsWeek'])
})
