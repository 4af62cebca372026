import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import { LAST_WEEK } from '../../season/calendar'
import { highestFirst, remember, rememberLast } from '../../season/collections'
import type { Player, Season } from '../../season/types'
import type { Due, Turn } from '../due'
import { addNews } from '../feed'
import { bestLineup } from '../rosters/lineups'
import { startAfresh } from '../rosters/lineupsAhead'
import { isLocked } from '../rosters/locks'
import { bestPossible } from '../rosters/optimizing'
import { roomFrom, roomIn } from '../rosters/room'
import { changeRoster } from '../rosters/rosterChanges'
import { BENCH } from '../rosters/slots'
import { isKeptIn } from '../rosters/undroppable'
import type { Scorebook } from '../scorebook'
import { swapPicks } from '../trades/draftPicks'
import type { Trades } from '../trades/trades'
import type { LeagueTeam, ScoringRules } from '../types'
import { budgetLeft } from '../waivers/waiverBudgets'
import { hasWaivers, waiverRun } from '../waivers/waiverRuns'
import type { Waivers } from '../waivers/waivers'

const CLAIMS_A_WEEK = 3
const HIGHEST_OFFER = 12

/** Managers don't trade picks of earlier rounds for a player on the bench. */
const EARLIEST_PICK = 6

/** Managers look this many weeks ahead, so that they don't drop a star in a bye week. */
const WEEKS_AHEAD = 3

interface Books {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly trades: Trades
  readonly waivers: Waivers
}

/** What invented managers do with their players. */
export const createMoves = ({ season, scorebook, trades, waivers }: Books) => {
  const outlookOf = remember((scoring: ScoringRules) =>
    remember((week: number) => {
      const weeks = range(week, Math.min(week + WEEKS_AHEAD - 1, LAST_WEEK))
      return remember(({ id }: Player) =>
        weeks.reduce((sum, ahead) => sum + scorebook.projectedPlayer({ scoring }, id, ahead), 0),
      )
    }),
  )
  const outlook = ({ league, week }: Turn) => outlookOf(league.scoring)(week)
  /** The players of a position, the highest projection first. */
  const rankedBy = remember((worth: (player: Player) => number) =>
    remember((position: Player['position']) =>
      highestFirst(
        season.players.filter((player) => player.position === position),
        worth,
      ),
    ),
  )

  /** Bench players whom the team could drop, the lowest projection first. */
  const spareOf = (turn: Turn, { rosters }: LeagueTeam): Player[] => {
    const { at, league, week } = turn
    const promised = trades
      .of(league.id)
      .flatMap(({ tradee, trader }) => [...tradee.playerIds, ...trader.playerIds])
    const worth = outlook(turn)
    return (
      Object.entries(rosters[week] ?? {})
        .filter(([playerId, slotId]) => slotId === BENCH && !promised.includes(playerId))
        // A traded player may still be on the team until next week.
        .filter(([playerId]) => rosters[league.calendar.endWeek]?.[playerId])
        .flatMap(([playerId]) => season.player(playerId) ?? [])
        .filter(
          (player) => !isKeptIn(league, player) && !isLocked(season, league, player, week, at),
        )
        .sort((one, other) => worth(one) - worth(other))
    )
  }

  /** Ids of all players on a team at the beginning of the turn. */
  const ownedIn = rememberLast(
    ({ league, week }: Turn) =>
      new Set(league.teams.flatMap(({ rosters }) => Object.keys(rosters[week] ?? {}))),
  )

  /**
   * One of the best available players of the position; `by` is when they have to be off waivers.
   */
  const freeAgent = (turn: Turn, position: Player['position'], by: number) => {
    const { at, league, random, week } = turn
    const owned = ownedIn(turn)
    const isFree = (player: Player) =>
      !owned.has(player.id) &&
      (league.waivers[player.id] ?? 0) <= by &&
      !isLocked(season, league, player, week, at)
    let passedOver = random.integer(0, 2)
    return rankedBy(outlook(turn))(position).find((player) => isFree(player) && passedOver-- === 0)
  }

  /** A free agent with a higher projection than a player on the bench. */
  const findUpgrade = (turn: Turn, team: LeagueTeam, by = turn.at) => {
    const worth = outlook(turn)
    return spareOf(turn, team)
      .slice(0, 3)
      .flatMap((drop) => {
        const add = freeAgent(turn, drop.position, by)
        return add && worth(add) > worth(drop) ? [{ add, drop }] : []
      })[0]
  }

  /** A team that hasn't claimed the player yet, and would drop a worse one at the position. */
  const findRival = (turn: Turn, add: Player) => {
    const worth = outlook(turn)
    const claims = waivers
      .of(turn.league.id)
      .filter(({ addPlayerId, outcome }) => !outcome && addPlayerId === add.id)
    for (const team of turn.random.shuffle(turn.teams)) {
      if (claims.some(({ teamId }) => teamId === team.id)) continue
      const drop = spareOf(turn, team).find(({ position }) => position === add.position)
      if (drop && worth(drop) < worth(add)) return { add, drop, team }
    }
    return undefined
  }

  const tell = ({ at, league, week }: Turn, team: LeagueTeam, add?: Player, drop?: Player) =>
    addNews(league, {
      kind: add ? 'add' : 'drop',
      at,
      week,
      userId: team.ownerUserId,
      teamId: team.id,
      addPlayerId: add?.id ?? null,
      dropPlayerId: drop?.id ?? null,
    })

  return {
    /**
     * A manager adds a better player, and drops one if the roster is full. Sometimes a manager only
     * drops one.
     */
    improveBench: (turn: Turn): Due[] => {
      const { at, league, random, week } = turn
      const [team] = random.shuffle(turn.teams)
      const upgrade = team && findUpgrade(turn, team)
      if (!upgrade) return []
      const isOnlyDrop = random.chance(0.2)
      const add = isOnlyDrop ? undefined : upgrade.add
      const drop = add && roomFrom(league, team, week) > 0 ? undefined : upgrade.drop
      const drops = drop ? [drop.id] : []
      changeRoster(season, league, team, { add: add?.id, drops, trades: trades.of(league.id), at })
      tell(turn, team, add, drop)
      return []
    },

    /** Several teams claim the same players, so that Wednesday's waiver run has to decide. */
    claimPlayers: (turn: Turn): Due[] => {
      const { at, league, random, week } = turn
      if (!hasWaivers(league)) return []
      const run = waiverRun(season, week)
      const claim = ({ add, drop, team }: { add: Player; drop: Player; team: LeagueTeam }) => {
        const budget = Math.min(random.integer(1, HIGHEST_OFFER), budgetLeft(league, team, week))
        waivers.claim(league, team, { addPlayerId: add.id, dropPlayerId: drop.id, budget }, at)
      }
      const wishes = random
        .shuffle(turn.teams)
        .slice(0, CLAIMS_A_WEEK)
        .flatMap((team) => {
          const upgrade = findUpgrade(turn, team, run)
          return upgrade ? [{ ...upgrade, team }] : []
        })
      for (const { add } of wishes) league.waivers[add.id] = run
      for (const wish of wishes) claim(wish)

      const pending = waivers.of(league.id).filter(({ outcome }) => !outcome)
      for (const playerId of new Set(pending.map(({ addPlayerId }) => addPlayerId))) {
        const add = season.player(playerId)
        const rival = add && findRival(turn, add)
        if (rival) claim(rival)
      }
      return []
    },

    /** Two managers swap bench players of about the same value. */
    trade: (turn: Turn): Due[] => {
      const { at, canRule, league, random } = turn
      const [trader, tradee] = random.shuffle(turn.teams)
      if (!trader || !tradee) return []
      const worth = outlook(turn)
      const [deal] = spareOf(turn, trader)
        .flatMap((given) => spareOf(turn, tradee).map((taken) => ({ given, taken })))
        .filter(({ given, taken }) => given.position !== taken.position)
        .map((pair) => ({ ...pair, gap: Math.abs(worth(pair.given) - worth(pair.taken)) }))
        .sort((one, other) => one.gap - other.gap)
      if (!deal) return []
      const isLesser = worth(deal.given) < worth(deal.taken)
      const [first, second] = isLesser ? [trader, tradee] : [tradee, trader]
      const picks = swapPicks(season, league, [first.id, second.id], EARLIEST_PICK)
      const sideOf = ({ id: teamId }: LeagueTeam, { id }: Player) => ({
        teamId,
        playerIds: [id],
        draftPicks: picks[teamId] ?? [],
        dropPlayerIds: [],
      })
      const offer = { trader: sideOf(trader, deal.given), tradee: sideOf(tradee, deal.taken) }
      const { id } = trades.propose(league, { comments: 'Deal?', ...offer }, at)
      trades.accept(league, id, [], at)
      const canVeto = canRule && league.settings.tradeReviewType === 'commish'
      if (!canVeto || random.chance(0.7)) return []
      const vetoedAt = at + random.integer(4, 20) * HOUR
      return [{ at: vetoedAt, happen: () => trades.veto(league, id, vetoedAt) }]
    },

    /** Sets the lineups for this week and all later ones. */
    setLineups: ({ at, league, teams, week }: Turn): Due[] => {
      const worth = scorebook.worth(league, week)
      for (const team of teams) {
        const roster = team.rosters[week] ?? {}
        const players = Object.keys(roster).flatMap((id) => season.player(id) ?? [])
        const best = bestLineup(league, players, worth)
        // A player who has recovered stays in reserve until the team has room for them.
        const hasRoom = roomIn(league, best) >= 0
        const lineup = hasRoom ? best : bestPossible(season, league, roster, { at, week, worth })
        startAfresh(team, [week, league.calendar.endWeek], lineup)
        team.optimizedAt = at
      }
      return []
    },
  }
}
