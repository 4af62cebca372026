/*
 * Draws one random request to a league, by weight, and returns it as a step: a text for the report
 * and a function that carries it out. All random choices are made while the step is built, from
 * the league as it then stands; the league changes only when `take` is called. Requests are often
 * aimed at players, offers and claims that are already involved. If there is nothing to aim at,
 * they carry an empty id and are sent all the same.
 */
import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import { BENCH } from '../../server/leagues/rosters/slots'
import { settingOptions } from '../../server/leagues/settings/settingOptions'
import type { LeagueTeam, TradeSide } from '../../server/leagues/types'
import type { Random } from '../../server/season/random'
import { outcome } from '../../server/testing/outcome'
import type { RandomLeague } from './randomLeague'
import { canTakeBack, randomMoves } from './randomMoves'

interface Step {
  /** For the report of a failure. */
  readonly told: string
  readonly take: () => unknown
  /** The step takes back what it has changed. */
  readonly isUndone?: true
  /** Ids of the players whom a manager moves. */
  readonly moved?: readonly string[]
}

/**
 * `JSON.stringify` writes a Map as `{}`, which would hide the edits of the settings from the
 * report.
 */
const inWords = (_: string, value: unknown) =>
  value instanceof Map ? Object.fromEntries(value) : value

const inJson = (value: unknown) => JSON.stringify(value, inWords)

/**
 * Calls the function without its object, so the league's functions mustn't rely on `this`. Its
 * `name` appears in the report.
 */
const ask = <Act>(change: (act: Act) => unknown, act: Act): Step => ({
  told: `${change.name} ${inJson(act)}`,
  take: () => change(act),
})

/** Few teams act, so that they get in each other's way. */
const ACTING_TEAMS = 4

const MODES = [null, 'auto_swap_inactives', 'auto_optimize_lineup'] as const

/** The league needs its draft: without it, nothing else happens. */
const FIXED_RULES = ['draftType', 'draftDate']

/** Something that the league's members or its commissioner do. Many requests will be refused. */
export const randomStep = (world: RandomLeague, random: Random): Step => {
  const { league, leagues, season, wait } = world
  const { calendar, id: leagueId, managerUserIds, settings, teams } = league
  // Before the league's first week, requests aim at that week: in Week 1 with a start in Week 3,
  // this is 3.
  const week = Math.max(season.currentWeek(), calendar.startWeek)

  const oneOf = <One>(list: readonly One[]) => (list.length > 0 ? random.pick(list) : undefined)
  const idOf = (ids: readonly string[]) => oneOf(ids) ?? ''
  const actingTeam = () => random.pick(teams.slice(0, ACTING_TEAMS))
  const as = ({ id: teamId, ownerUserId: userId }: LeagueTeam) => ({ leagueId, teamId, userId })
  // Without a matching team, one of the acting teams sends the request.
  const asTeam = (teamId = '') => as(teams.find(({ id }) => id === teamId) ?? actingTeam())

  const trades = leagues.trades(leagueId)
  // These draws happen before the kind of step is known. One more or one less shifts all later
  // draws, so the same seed would lead to other steps.
  const offered = oneOf(trades.filter(({ status }) => status === 'proposed'))
  const accepted = oneOf(trades.filter(({ status }) => status === 'accepted'))
  const claims = leagues.waiverClaims(leagueId).filter(({ outcome }) => !outcome)
  const claimed = oneOf(claims)
  const own = actingTeam()
  const act = as(own)
  // Spread after `act`, as in the removal of a manager, it replaces `userId` with the
  // commissioner's.
  const asCommissioner = { leagueId, userId: managerUserIds[0] ?? '' }
  const ofClaim = { ...asTeam(claimed?.teamId), claimId: claimed?.id ?? '' }
  const ofOffer = { tradeId: offered?.id ?? '' }
  const ofReview = { tradeId: accepted?.id ?? '' }

  const concerned = new Set([
    ...trades.flatMap(({ tradee, trader }) => [...tradee.playerIds, ...trader.playerIds]),
    ...claims.map(({ dropPlayerId }) => dropPlayerId),
  ])
  /** Often a player who is already part of a trade or a claim. */
  const playerOf = ({ rosters }: LeagueTeam) => {
    const ids = Object.keys(rosters[week] ?? {})
    return idOf(random.chance(0.3) ? ids.filter((id) => concerned.has(id)) : ids)
  }
  const dropsOf = (team: LeagueTeam, chance: number) =>
    random.chance(chance) ? [playerOf(team)] : []
  const available = (isOnWaivers: boolean) => {
    // The comparison with the time comes first, then the one with `isOnWaivers`. A player without
    // an entry counts as 0 and so isn't on waivers.
    const isWanted = (id: string) => (league.waivers[id] ?? 0) > season.now() === isOnWaivers
    // Only the first five, so that teams often want the same player.
    return idOf(leagues.freeAgents(leagueId, week).filter(isWanted).slice(0, 5))
  }
  const sideOf = (team: LeagueTeam, playerId = playerOf(team)): TradeSide => ({
    teamId: team.id,
    playerIds: [playerId],
    draftPicks: [],
    dropPlayerIds: dropsOf(team, 0.2),
  })
  /** Often a swap of two players of the same position. */
  const trade = () => {
    const trader = sideOf(own)
    const partner = actingTeam()
    const positionOf = (id = '') => season.player(id)?.position
    const alike = Object.keys(partner.rosters[week] ?? {}).filter(
      (id) => positionOf(id) === positionOf(trader.playerIds[0]),
    )
    // If nobody is alike, `oneOf` gives undefined, and the default of `sideOf` draws one of the
    // partner's players instead.
    return { tradee: sideOf(partner, random.chance(0.5) ? oneOf(alike) : undefined), trader }
  }
  const lineup = () => {
    const ahead = random.chance(0.5) ? week : random.integer(week, calendar.endWeek)
    return { moves: randomMoves(world, own.rosters[ahead] ?? {}, random), week: ahead }
  }
  /** Several changes of the lineup, each of which is taken back at once. */
  const changesAndBack = (): Step => {
    // All are drawn and checked against the rosters as they are now. That stays right while they
    // run, because each change is taken back before the next.
    const changes = range(1, 10)
      .map(lineup)
      .filter(({ moves, week: ahead }) => canTakeBack(world, own.rosters[ahead] ?? {}, moves))
    const take = () => {
      for (const { moves, week: ahead } of changes) {
        const roster = own.rosters[ahead] ?? {}
        // `roster` still has the slots from before the change, since rosters are replaced and not
        // changed. If A goes from the bench to slot X and B from X to the bench, `back` sends A to
        // the bench and B to X.
        const back = Object.fromEntries(Object.keys(moves).map((id) => [id, roster[id] ?? BENCH]))
        const change = (to: typeof moves) =>
          outcome(() => leagues.movePlayers({ ...act, moves: to, week: ahead }))
        // A refused change has moved nobody, so there is nothing to take back.
        if (change(moves) === 'done') change(back)
      }
    }
    return { isUndone: true, take, told: `"${own.name}" takes back each of ${inJson(changes)}` }
  }
  const newRule = () => {
    const rules = Object.values(settingOptions(season, league))
    const rule = random.pick(rules.filter(({ id }) => !FIXED_RULES.includes(id)))
    // The options of the playoffs have names of their own, such as `playoffsTwo`.
    const name = rule.id.startsWith('playoffs') ? 'playoffWeeksAndNumTeams' : rule.id
    return new Map([[name, idOf(Object.keys(rule.options))]])
  }

  // Goes up to the league's whole budget, not to what the team has left, so offers can be too
  // high.
  const offer = () => random.integer(0, Number(settings.waiverBudget))
  const hours = random.pick([1, 6, 24, 48])
  // Shares are weights, not percentages: they add up to 102, so a plain move of players, with 14,
  // comes in about 14 of 102 steps. Each entry is a function, so only the chosen one draws what it
  // needs.
  const steps: readonly (readonly [share: number, step: () => Step])[] = [
    [12, () => ({ told: `${hours} hours pass`, take: () => wait(hours * HOUR) })],
    [
      6,
      () => {
        const change = { addPlayerId: available(false), dropPlayerIds: dropsOf(own, 0.7) }
        return ask(leagues.addPlayer, { ...act, ...change })
      },
    ],
    [5, () => ask(leagues.dropPlayer, { ...act, dropPlayerId: playerOf(own) })],
    [
      12,
      () => {
        const [dropPlayerId = null] = dropsOf(own, 0.7)
        const claim = { addPlayerId: available(true), budget: offer(), dropPlayerId }
        return ask(leagues.claimPlayer, { ...act, ...claim })
      },
    ],
    [1, () => ask(leagues.withdrawClaim, ofClaim)],
    [2, () => ask(leagues.changeOffer, { ...ofClaim, budget: offer() })],
    [
      14,
      () => {
        const { moves, week: ahead } = lineup()
        // `moved` lets the check on starters tell the manager's own moves from other changes.
        return {
          ...ask(leagues.movePlayers, { ...act, moves, week: ahead }),
          moved: Object.keys(moves),
        }
      },
    ],
    [8, changesAndBack],
    [1, () => ask(leagues.optimizeLineup, { ...act, week })],
    [2, () => ask(leagues.chooseLineupMode, { ...act, mode: random.pick(MODES) })],
    [10, () => ask(leagues.proposeTrade, { ...act, ...trade(), comments: '' })],
    [
      8,
      () => {
        const answering = asTeam(offered?.tradee.teamId)
        const dropPlayerIds = dropsOf(leagues.team(leagueId, answering.teamId), 0.3)
        return ask(leagues.acceptTrade, { ...answering, ...ofOffer, dropPlayerIds })
      },
    ],
    [1, () => ask(leagues.cancelTrade, { ...asTeam(offered?.trader.teamId), ...ofOffer })],
    [2, () => ask(leagues.voteAgainstTrade, { ...act, ...ofReview })],
    [1, () => ask(leagues.approveTrade, { ...asCommissioner, ...ofReview })],
    [1, () => ask(leagues.vetoTrade, { ...asCommissioner, ...ofReview })],
    [8, () => ask(leagues.editSettings, { ...asCommissioner, edits: newRule() })],
    [1, () => ask(leagues.removeManager, { ...act, ...asCommissioner, managerUserId: act.userId })],
    [1, () => ask(leagues.leaveLeagues, act.userId)],
    [
      4,
      () => {
        const { userId } = random.pick(leagues.people)
        return ask(leagues.joinLeague, { leagueId, password: league.password ?? '', userId })
      },
    ],
    [
      2,
      () => {
        // Both can be the same team, and they come from the whole league, not just from the acting
        // teams.
        const teamIds = [random.pick(teams).id, random.pick(teams).id]
        return ask(leagues.removeTeams, { ...asCommissioner, teamIds })
      },
    ],
  ]
  return random.pickWeighted(steps, ([share]) => share)[1]()
}
