import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'

test.each([
  ['before the week’s games', { week: 7, day: 'Tuesday', time: '12:00' }, 5],
  ['when most games are over', { week: 7, day: 'Sunday', time: '17:30' }, 1],
] as const)(
  '%s, following the waiver advice gains as many points as it says',
  (_, start, leastIdeas) => {
    const season = createSeason({ clock: () => Date.UTC(2026, 9, 20, 16), start })
    const leagues = createLeagues(season)
    const week = season.currentWeek()
    const gains = leagues
      .leaguesOf(MAIN_USER.userId)
      .filter(({ id }) => leagues.matchups(id, week).length > 0)
      .flatMap((league) => {
        const team = leagues.teamOf(league.id, MAIN_USER.userId)
        const act = { leagueId: league.id, teamId: team?.id ?? '', userId: MAIN_USER.userId, week }
        const bestIdea = () => {
          const players = leagues
            .freeAgents(league.id, week)
            .filter((id) => (league.waivers[id] ?? 0) <= season.now())
            .flatMap((id) => season.player(id) ?? [])
          return leagues
            .waiverAdvice(league.id, act.teamId, { players, weeks: [week, week] })
            .toSorted((one, other) => other.starting - one.starting)
            .find(({ starting }) => starting > 0)
        }
        const bestPoints = () => {
          leagues.optimizeLineup(act)
          return leagues.projectedPoints(league.id, act.teamId, week)
        }
        return Array.from({ length: 3 }, () => {
          const [idea, before] = [bestIdea(), bestPoints()]
          if (!idea) return { told: 0, made: 0 }
          leagues.addPlayer({ ...act, addPlayerId: idea.add.id, dropPlayerIds: [idea.drop.id] })
          return { told: idea.starting, made: bestPoints() - before }
        })
      })
    expect(gains.filter(({ told }) => told > 0).length).toBeGreaterThanOrEqual(leastIdeas)
    for (const { made, told } of gains) expect(made).toBeCloseTo(told, 6)
  },
)
