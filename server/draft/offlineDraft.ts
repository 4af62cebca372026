/*
 * Turns the rosters of a draft held outside the app into the same list of picks that a draft in
 * the app produces, and hands them out. enterDraft first checks the league, then plans a snake
 * draft with one turn for each roster place. readRosters puts the entered players on the turns
 * that the keepers leave free, and fillUp gives the remaining turns to the best players left. Both
 * return new lists of picks, and the code here writes to the league only after both have
 * succeeded, so a refusal must be thrown before closeLeague.
 */
import { LeagueRuleError, type Refusal } from '../leagues/LeagueRuleError'
import type { Scorebook } from '../leagues/scorebook'
import { weeksToStart } from '../leagues/settings/rules/options'
import type { League } from '../leagues/types'
import { nameOf } from '../season/people'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'
import { keepPlayers } from './keepers'
import { closeLeague, draftingTeams, lackOf } from './missingManagers'
import { nextTurn, type Picks, placeFor } from './picks'
import { type DraftPlan, planDraft } from './plan'
import { createResults } from './results'
import { wantedBy } from './wishes'

/** The result of a draft that a league has held outside the app. */
export interface OfflineDraft {
  /** Team id → ids of its players besides its keepers, in the order of the draft. */
  readonly rosters: ReadonlyMap<string, readonly string[]>
  /** Whether the teams also get the best players left for their free places. */
  readonly isFilled: boolean
}

/**
 * Returns the error instead of throwing it. The callers write `throw` themselves, so TypeScript
 * knows that the code after it isn't reached.
 */
const refuse = (message: string) => new LeagueRuleError('offlineDraft', message)

/** Prices and the order of the draft don't matter any more. */
const planFor = (season: Season, scorebook: Scorebook, league: League): DraftPlan => {
  const points = scorebook.projectedSeason(league)
  const teams = draftingTeams(league)
  // A salary-cap plan has no turns, and readRosters would then refuse each entered player. This
  // copy makes planDraft lay out turns for any league, while the league keeps its own settings.
  const settings = { ...league.settings, draftFormat: 'standard', draftOrderType: 'snake' }
  return planDraft(
    { ...league, settings, teams },
    season.players,
    ({ id }) => points.get(id) ?? 0,
    {
      random: createRandom('offline draft', league.id),
      teamIds: teams.map(({ id }) => id),
    },
  )
}

/** Checks each player. Returns the picks, or throws all refusals together. */
const readRosters = (
  season: Season,
  league: League,
  plan: DraftPlan,
  { isFilled, rosters }: OfflineDraft,
): Picks => {
  const { teams } = league
  const nameOfTeam = (teamId: string) => teams.find(({ id }) => id === teamId)?.name ?? ''
  const refusals: Refusal[] = []
  let picks = keepPlayers(league, plan)
  // Keepers already use up turns. A team with 15 turns and 2 keepers on them has 13 left for
  // entered players.
  const turnsLeft = plan.turns.filter(({ number }) => !picks.some((kept) => kept.number === number))

  for (const teamId of plan.teamIds) {
    const name = nameOfTeam(teamId)
    const turns = turnsLeft.filter((turn) => turn.teamId === teamId)
    const playerIds = rosters.get(teamId) ?? []
    // Returns the refusal, or undefined after adding the pick. Since `picks` grows with each call,
    // a player entered twice is found the second time, whether in the same roster or in another
    // team's.
    const add = (playerId: string, index: number): string | undefined => {
      const player = season.player(playerId)
      if (!player) return `${name}: we don’t know a player called “${playerId}”.`
      const earlier = picks.find((pick) => pick.playerId === playerId)
      if (earlier) return `${nameOf(player)} is already on ${nameOfTeam(earlier.pickedTeamId)}.`
      const turn = turns[index]
      // A player whom the season knows but the plan's pool doesn't contain gets no place either.
      const slotId = plan.candidate(playerId) && placeFor(plan, picks, teamId, player)
      if (!turn || !slotId) return `${name} has no place for ${nameOf(player)}, ${player.position}.`
      const pick = { isKept: false, pickedTeamId: teamId, playerId, price: null, slotId }
      picks = [...picks, { ...turn, ...pick }]
      return undefined
    }
    const faults = playerIds.flatMap((playerId, index) => add(playerId, index) ?? [])
    // Refused players count as entered, so a misspelt name isn't also reported as a missing
    // player. With 13 turns and 11 ids, 2 are missing; with 14 ids the result is -1, and `add` has
    // refused the last one for lack of a turn.
    const missing = turns.length - playerIds.length
    if (!isFilled && missing > 0) {
      faults.push(`${name} still needs ${missing} more ${missing === 1 ? 'player' : 'players'}.`)
    }
    refusals.push(...faults.map((message) => ({ id: teamId, message })))
  }
  const [first, ...others] = refusals
  if (first) throw new LeagueRuleError(first.id, first.message, others)
  return picks
}

/**
 * Does nothing if the rosters were complete, because nextTurn looks for a turn number without a
 * pick. Gaps are filled in the order of the draft, so teams with short rosters alternate as they
 * would in a live one.
 */
const fillUp = (plan: DraftPlan, entered: Picks): Picks => {
  let picks = entered
  for (let turn = nextTurn(plan, picks); turn; turn = nextTurn(plan, picks)) {
    const { teamId } = turn
    const player = wantedBy(plan, picks, teamId)[0]?.player
    const slotId = player && placeFor(plan, picks, teamId, player)
    if (!slotId) throw new Error(`Nobody is left for team ${teamId}`)
    const pick = { isKept: false, pickedTeamId: teamId, playerId: player.id, price: null, slotId }
    picks = [...picks, { ...turn, ...pick }]
  }
  return picks
}

/** Gives the teams their players, as after any other draft. If it is refused, nothing changes. */
export const enterDraft = (
  season: Season,
  scorebook: Scorebook,
  league: League,
  draft: OfflineDraft,
) => {
  const { calendar, isDrafted, settings } = league
  if (isDrafted || settings.draftType !== 'offline') {
    throw refuse('This league isn’t waiting for the teams of an offline draft.')
  }
  if (season.now() >= season.week(calendar.startWeek).firstKickoff) {
    const canStartLater = weeksToStart(season).length > 0
    throw refuse(
      canStartLater
        ? 'Your league’s first week has already begun. Choose a later one in the app first.'
        : 'Your league’s first week has already begun, and it’s too late to start in another one.',
    )
  }
  const lack = lackOf(league)
  if (lack) throw refuse(lack)
  const plan = planFor(season, scorebook, league)
  const picks = fillUp(plan, readRosters(season, league, plan, draft))
  closeLeague(league)
  league.draftAt = season.now()
  // The picks are still grouped by team here; `finish` sorts them by turn number before handing
  // out the players.
  createResults(season, scorebook, league).finish(picks, season.now())
}
