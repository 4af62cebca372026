/*
 * Keeps the waiver claims of the leagues in memory and decides them when they end. A claim enters
 * through `claim`, stays pending while its `outcome` is null, and can be withdrawn, reordered or
 * given another offer until then. `next` picks the pending claim that is due first, and its
 * `happen` records a win or a loss. Each decision can change rosters, budgets and waiver order, so
 * the caller has to ask `next` again afterwards instead of planning several decisions ahead.
 */
import { nameOf } from '../../season/people'
import type { Season } from '../../season/types'
import type { Due } from '../due'
import { addNews } from '../feed'
import { LeagueRuleError } from '../LeagueRuleError'
import { refuseFurtherAdds } from '../rosters/addLimits'
import { isLocked } from '../rosters/locks'
import { roomFrom } from '../rosters/room'
import { changeRoster, findPlayer } from '../rosters/rosterChanges'
import { refuseToDrop } from '../rosters/undroppable'
import { refusePromised } from '../trades/tradeRules'
import type { Trades } from '../trades/trades'
import type { League, LeagueTeam } from '../types'
import { budgetLeft, hasBudgets, spend } from './waiverBudgets'
import { moveToEnd } from './waiverOrder'
import { hasWaivers } from './waiverRuns'

/** A team's claim for a player on waivers. */
export interface WaiverClaim {
  readonly id: string
  readonly leagueId: string
  readonly teamId: string
  readonly addPlayerId: string
  /**
   * Null if the claim drops nobody. Once the claim is won, this holds the player who was really
   * dropped, which can be null although the team had named one.
   */
  readonly dropPlayerId: string | null
  /** Dollars offered; 0 in leagues without waiver budgets. */
  readonly budget: number
  /** When the player's waiver period ends and the claim is decided. */
  readonly endsAt: number
  /**
   * Null while the claim is pending; the reason is empty for a win.
   */
  readonly outcome: { readonly isWon: boolean; readonly reason: string } | null
}

/**
 * Whether both claims are for the same player and decided together, so that only one can be won.
 */
export const areForSamePlayer = (one: WaiverClaim, other: WaiverClaim) =>
  one.leagueId === other.leagueId &&
  one.addPlayerId === other.addPlayerId &&
  one.endsAt === other.endsAt

const isPendingOf = (league: League, team: LeagueTeam, claim: WaiverClaim) =>
  !claim.outcome && claim.leagueId === league.id && claim.teamId === team.id

/** Whether both claims of a team are decided together and would drop the same player. */
const areForSameDrop = (one: WaiverClaim, other: WaiverClaim) =>
  one.leagueId === other.leagueId &&
  one.teamId === other.teamId &&
  one.dropPlayerId === other.dropPlayerId &&
  one.endsAt === other.endsAt

/** The player whom a claim still has to drop; null if there is none or if they have left the team. */
export const playerToDrop = (
  { calendar, teams }: League,
  { dropPlayerId, teamId }: Pick<WaiverClaim, 'dropPlayerId' | 'teamId'>,
) => {
  // Looks at the roster of the league's last week, so a player who is gone from it counts as
  // having left. An unknown team gives null too.
  const roster = teams.find(({ id }) => id === teamId)?.rosters[calendar.endWeek]
  return dropPlayerId && roster?.[dropPlayerId] ? dropPlayerId : null
}

/** Tells the team why it lost a claim. */
const whyLost = (claim: WaiverClaim, winner: WaiverClaim) => {
  // Has to come before the comparison of offers, which would blame another team. Otherwise, a
  // winning 12 against 9 was a higher offer, while 9 against 9 was settled by priority.
  if (winner.teamId === claim.teamId) return 'You already got this player with another claim.'
  return winner.budget > claim.budget
    ? 'Another team made a higher offer.'
    : 'Another team had higher waiver priority.'
}

interface DueClaim {
  readonly claim: WaiverClaim
  readonly league: League
  readonly team: LeagueTeam
}

/** The offer counts only if the league still has budgets when the claim is decided. */
const offerOf = ({ claim, league }: DueClaim) => (hasBudgets(league) ? claim.budget : 0)

export const createWaivers = (
  season: Season,
  leagues: readonly League[],
  trades: Pick<Trades, 'of'>,
) => {
  // A team's claims with equal offers are tried in this order.
  let claims: readonly WaiverClaim[] = []
  // Never goes down when claims are withdrawn, so an id isn't given out twice.
  let claimCount = 0

  const replace = (claim: WaiverClaim, change: Partial<WaiverClaim>) => {
    claims = claims.map((one) => (one.id === claim.id ? { ...one, ...change } : one))
  }

  const pendingClaim = (league: League, team: LeagueTeam, claimId: string) => {
    // A claim of another team or league fails with the same error as an unknown or decided one.
    const found = claims.find(({ id, outcome }) => id === claimId && !outcome)
    if (found?.leagueId === league.id && found.teamId === team.id) return found
    throw new LeagueRuleError('claimNotFound', 'This claim is no longer pending.')
  }

  const checkBudget = (
    league: League,
    team: LeagueTeam,
    budget: number,
    at = season.now(),
  ): number => {
    // Without budgets, whatever was offered becomes 0 instead of being refused.
    if (!hasBudgets(league)) return 0
    const left = budgetLeft(league, team, season.weekAt(at))
    // With $40 left, 0 and 40 pass, while 41, 2.5, -1 and NaN are refused.
    if (Number.isInteger(budget) && budget >= 0 && budget <= left) return budget
    throw new LeagueRuleError(
      'waiverBudget',
      `Offer a whole dollar amount, up to the $${left} you have left.`,
    )
  }

  /** The highest offer wins; if several are equal, the team first in the waiver order. */
  const nextClaim = () => {
    const pending = claims
      .filter(({ outcome }) => !outcome)
      .flatMap((claim) => {
        // Claims whose league or team can't be found are passed over.
        const league = leagues.find(({ id }) => id === claim.leagueId)
        const team = league?.teams.find(({ id }) => id === claim.teamId)
        return league && team ? [{ claim, league, team }] : []
      })
    // Without pending claims this is Infinity, nothing matches it, and the result is undefined.
    const endsFirst = Math.min(...pending.map(({ claim }) => claim.endsAt))
    // Offers of 12, 12 and 9 from teams with priorities 5, 2 and 1 put the second team first.
    // `filter` has made a copy, so sorting leaves `claims` alone. The sort is stable, so a team's
    // equal offers keep their order in `claims`.
    return pending
      .filter(({ claim }) => claim.endsAt === endsFirst)
      .sort(
        (one, other) =>
          offerOf(other) - offerOf(one) || one.team.waiverPriority - other.team.waiverPriority,
      )[0]
  }

  // Goes through the reasons to lose first; a lost claim leaves roster, budget and waiver order as
  // they were.
  const decide = (due: DueClaim) => {
    const { claim, league, team } = due
    const { addPlayerId, endsAt } = claim
    const budget = offerOf(due)
    const dropPlayerId = playerToDrop(league, claim)
    const lose = (reason: string) => replace(claim, { budget, outcome: { isWon: false, reason } })
    // Claims are decided one after another, so an earlier winner of the same player is already
    // recorded here.
    const winner = claims.find((one) => one.outcome?.isWon && areForSamePlayer(one, claim))
    if (winner) return lose(whyLost(claim, winner))
    // Checked again because the team may have spent money since it made the offer, for example on
    // a claim decided just before.
    if (budget > budgetLeft(league, team, season.weekAt(endsAt)))
      return lose('You didn’t have enough budget left for this offer.')
    // A claim decided before the league starts applies to its first week: with week 2 and a start
    // in week 4, this is 4.
    const week = Math.max(season.weekAt(endsAt), league.calendar.startWeek)
    // The named player is already gone. The claim can still be won without a drop, but only if the
    // roster has room.
    if (claim.dropPlayerId && !dropPlayerId) {
      const name = nameOf(findPlayer(season, claim.dropPlayerId))
      // Two claims that share a drop are alternatives: once one has won, the other loses even if
      // there is room.
      if (claims.some((one) => one.outcome?.isWon && areForSameDrop(one, claim))) {
        return lose(`You had already dropped ${name} for another claim.`)
      }
      if (roomFrom(league, team, week) < 1) {
        return lose(`${name} had already left your team, so there was no room.`)
      }
    }
    try {
      changeRoster(season, league, team, {
        add: addPlayerId,
        drops: dropPlayerId ? [dropPlayerId] : [],
        trades: trades.of(league.id),
        at: endsAt,
      })
    } catch (error) {
      // A broken league rule becomes the reason for the loss. Other errors are passed on, and the
      // claim stays pending.
      if (!(error instanceof LeagueRuleError)) throw error
      return lose(error.message)
    }
    // Comes after the roster change, so a claim that fails there costs nothing.
    spend(league, team, season.weekAt(endsAt), budget)
    moveToEnd(league, team)
    // Stores the player really dropped, so that `areForSameDrop` doesn't match a win that dropped
    // nobody.
    replace(claim, { budget, dropPlayerId, outcome: { isWon: true, reason: '' } })
    const { id: teamId, ownerUserId: userId } = team
    const when = { at: endsAt, week: season.weekAt(endsAt) }
    const players = { addPlayerId, dropPlayerId }
    // Null tells a league without budgets from a winning offer of $0.
    const waiverBudget = hasBudgets(league) ? budget : null
    addNews(league, { kind: 'waiver', ...when, teamId, userId, ...players, waiverBudget })
  }

  /**
   * In a league that has given up waivers, players whom nobody has claimed are free now. Claims keep
   * their day: until then, the players whom they drop can be locked.
   */
  const freeUnclaimed = ({ id, waivers }: League) => {
    const claimed = claims
      .filter(({ leagueId, outcome }) => leagueId === id && !outcome)
      .map(({ addPlayerId }) => addPlayerId)
    for (const [playerId, endsAt] of Object.entries(waivers)) {
      // Only ever moves the end forward: at time 300, an end of 500 becomes 300, while 200 stays.
      // `claim` then refuses the player as no longer on waivers.
      if (!claimed.includes(playerId)) waivers[playerId] = Math.min(endsAt, season.now())
    }
  }

  return {
    next: (): Due | undefined => {
      const next = nextClaim()
      // `happen` works with the claim as it is now, so a `Due` obtained before a change of offer
      // would still use the old one.
      return next && { at: next.claim.endsAt, happen: () => decide(next) }
    },
    of: (leagueId: string) => claims.filter((claim) => claim.leagueId === leagueId),
    freeUnclaimed,
    withdraw: (league: League, team: LeagueTeam, claimId: string) => {
      const withdrawn = pendingClaim(league, team, claimId)
      claims = claims.filter((claim) => claim !== withdrawn)
      // Has to follow the removal, or the player would still count as claimed.
      if (!hasWaivers(league)) freeUnclaimed(league)
    },
    /** Ends the pending claims of a team without managers. */
    endWith: (league: League, team: LeagueTeam) => {
      // Decided claims stay, as `decide` and `of` still read them.
      claims = claims.filter((claim) => !isPendingOf(league, team, claim))
      if (!hasWaivers(league)) freeUnclaimed(league)
    },
    offer: (league: League, team: LeagueTeam, claimId: string, budget: number) => {
      const checked = checkBudget(league, team, budget)
      replace(pendingClaim(league, team, claimId), { budget: checked })
    },
    order: (league: League, team: LeagueTeam, claimIds: readonly string[]) => {
      // Repeated ids count once. An id that isn't pending throws before `claims` changes, so the
      // old order survives.
      const ordered = [...new Set(claimIds)].map((id) => pendingClaim(league, team, id))
      const isOfTeam = (claim: WaiverClaim) => isPendingOf(league, team, claim)
      // Claims that the request doesn't name come last.
      const unnamed = claims.filter((claim) => isOfTeam(claim) && !ordered.includes(claim))
      // Claims a1, b1, a2, a3 with a request for a3, a1 become b1, a3, a1, a2. Moving behind other
      // teams costs nothing, since waiver priority settles ties between teams.
      claims = [...claims.filter((claim) => !isOfTeam(claim)), ...ordered, ...unnamed]
    },
    claim: (
      league: League,
      team: LeagueTeam,
      offer: Pick<WaiverClaim, 'addPlayerId' | 'budget' | 'dropPlayerId'>,
      at = season.now(),
    ) => {
      const { addPlayerId, dropPlayerId } = offer
      const name = nameOf(findPlayer(season, addPlayerId))
      // A player without an entry gets 0 and is refused like one whose period has ended.
      const endsAt = league.waivers[addPlayerId] ?? 0
      if (endsAt <= at) {
        throw new LeagueRuleError('playerNotOnWaivers', `${name} isn’t on waivers.`)
      }
      // The roster can be different in the week of the decision.
      const week = Math.max(season.weekAt(endsAt), league.calendar.startWeek)
      if (week > league.calendar.endWeek) {
        const reason = 'This league’s season ends before this claim is decided.'
        throw new LeagueRuleError('seasonOver', reason)
      }
      const dropped = dropPlayerId ? findPlayer(season, dropPlayerId) : undefined
      if (dropped && !team.rosters[week]?.[dropped.id]) {
        throw new LeagueRuleError('playerNotOwned', `${nameOf(dropped)} isn’t on your team.`)
      }
      if (dropped) {
        refuseToDrop(league, dropped)
        refusePromised(season, [dropped.id], trades.of(league.id))
        // Asks about the moment of the decision, not the present.
        if (isLocked(season, league, dropped, week, endsAt)) {
          const reason = `${nameOf(dropped)} will be locked when this claim is decided.`
          throw new LeagueRuleError('playerLocked', reason)
        }
      }
      refuseFurtherAdds(league, team, season.weekAt(endsAt))
      // The same player with a different drop is a separate claim, and a decided claim doesn't
      // block a new one.
      const isSame = (claim: WaiverClaim) =>
        !claim.outcome &&
        claim.leagueId === league.id &&
        claim.teamId === team.id &&
        claim.addPlayerId === addPlayerId &&
        claim.dropPlayerId === dropPlayerId
      if (claims.some(isSame)) {
        throw new LeagueRuleError('alreadyClaimed', `You’ve already claimed ${name}.`)
      }
      const budget = checkBudget(league, team, offer.budget, at)
      claimCount++
      // The 7th claim ends in 0007; from 10000 on, the number just gets longer.
      const id = `${league.id}${String(claimCount).padStart(4, '0')}`
      const place = { id, leagueId: league.id, teamId: team.id, endsAt, outcome: null }
      // Added at the end, so it is tried after the team's earlier claims with equal offers.
      claims = [...claims, { ...place, addPlayerId, budget, dropPlayerId }]
    },
  }
}

export type Waivers = ReturnType<typeof createWaivers>
