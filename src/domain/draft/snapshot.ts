/*
 * Turns the draft server's login reply into the starting state of a draft room. The roster comes
 * first, because its list of positions sets each team's free places and, in a salary-cap draft,
 * the number of rounds. The draft's format and nomination order are read from the state's `info`,
 * which must therefore be loaded before.
 */
import { doesExist, groupBy, unique } from '@/util/values'
import { draftStatus } from '../constants'
import { getRosterSlotByAbbr } from '../game/selectors'
import { getMaxBidsAllowedAndBudgetRemaining } from './auction'
import { getNominationOrder, isSalaryCapDraft } from './selectors'
import type {
  DraftPlayers,
  DraftState,
  DraftTeams,
  LiveDraftPick,
  LiveDraftSuccess,
  Picks,
  RosterSlots,
} from './types'

export interface Login {
  /** The game's roster slots, by id. */
  readonly rosterSlots: RosterSlots | undefined
  readonly successDetails: LiveDraftSuccess
}

/**
 * Gives each kind of slot once, and one abbreviation per place: counts of QB 1 and RB 2 become QB,
 * RB, RB. An abbreviation without a configured slot is missing from the first list but stays in
 * the second.
 */
const rosterOf = ({ rosterSlots, successDetails }: Login) => {
  const slots = successDetails.positionCounts
    .map(({ abbr }) => getRosterSlotByAbbr({ abbr, rosterSlots }))
    .filter(doesExist)
  return {
    rosterSlotIds: unique({ data: slots, keyExtractor: ({ rosterSlotId }) => rosterSlotId }),
    rosterSlotPositions: successDetails.positionCounts.flatMap(({ abbr, count }) =>
      Array.from({ length: count }, () => abbr),
    ),
  }
}

const playersOf = (players: string, isAuction: boolean): DraftPlayers =>
  Object.fromEntries(
    players.split(';').flatMap((entry, index) => {
      // An empty text, or a semicolon at the end, leaves an empty entry that must not become a
      // player.
      if (!entry) return []
      // "12,QB,3" gives rank 3 in a standard draft. In an auction 3 is the value, and the rank is
      // the entry's place in the list, from 1.
      const [playerId = '', position = '', figure = ''] = entry.split(',')
      const player = isAuction
        ? { auctionValue: Number(figure), rank: index + 1 }
        : { rank: Number(figure) }
      return [[playerId, { ...player, playerId, position }]]
    }),
  )

const teamsOf = (state: DraftState, login: Login, positions: readonly string[]): DraftTeams => {
  // All teams share this one array, so a place must be filled by copying, not by changing it.
  const free = positions
    .map((abbr) => getRosterSlotByAbbr({ abbr, rosterSlots: login.rosterSlots })?.rosterSlotId)
    .filter((rosterSlotId): rosterSlotId is string => Boolean(rosterSlotId))
    .map((rosterSlotId) => ({ pickId: undefined, playerId: '', rosterSlotId }))
  return Object.fromEntries(
    login.successDetails.teams.map(({ auctionBudget, teamId }) => {
      // Data already held for the team stays, except for the fields reset here.
      const team = {
        ...state.teams[teamId],
        autopick: true,
        currentOffer: undefined,
        draftResultsPickIds: [],
        rosterSlots: free,
        teamId,
      }
      if (!isSalaryCapDraft(state)) return [teamId, team]
      // No picks yet, so the limits are worked out from the whole budget.
      const purse = { picks: {}, rosterSlotPositions: positions, team: { ...team, auctionBudget } }
      return [teamId, { ...purse.team, ...getMaxBidsAllowedAndBudgetRemaining(purse) }]
    }),
  )
}

/** In each round, every team nominates once. */
const nominations = (order: readonly string[], rounds: number, teams: number): LiveDraftPick[] =>
  Array.from({ length: rounds }, (_, index) =>
    order.map((teamId, place) => ({
      pickNumber: index * teams + place + 1,
      round: index + 1,
      teamId,
    })),
  ).flat()

/**
 * Whole-number keys are listed in ascending order, so the first key is the lowest pick number,
 * whatever the order of the input.
 */
const byNumber = (picks: readonly LiveDraftPick[]): Picks =>
  Object.fromEntries(picks.map((pick) => [pick.pickNumber, pick]))

/** Sets up the room from the server's reply to the login. The draft's history follows. */
export const openRoom = (state: DraftState, login: Login): DraftState => {
  const { successDetails } = login
  const isAuction = isSalaryCapDraft(state)
  const roster = rosterOf(login)
  const { length: size } = roster.rosterSlotPositions
  const teams = teamsOf(state, login, roster.rosterSlotPositions)
  const order = getNominationOrder({ draftState: state })
  // Nominations are numbered on through the rounds: with 10 teams, the second team in round 3 has
  // number 2 * 10 + 1 + 1 = 22. Without a nomination order there are no turns, and `currentPickId`
  // is undefined.
  const turns = isAuction
    ? nominations(order, size, Object.keys(teams).length)
    : successDetails.pickOrder
  const picks = byNumber(turns)
  // Auctions get no rounds, so `rounds` and `roundPickIds` stay empty for them.
  const byRound = groupBy(isAuction ? [] : turns, ({ round }) => round)
  return {
    ...state,
    ...roster,
    currentPickId: Object.keys(picks)[0],
    currentPickTime: successDetails.startTime,
    details: successDetails,
    draftResultsPickIds: [],
    draftStatus: successDetails.state === 'started' ? draftStatus.draft : draftStatus.predraft,
    initialized: false,
    isPastTold: false,
    // The history that follows contains the open nomination, if there is one.
    nominatedPlayerId: undefined,
    picks,
    players: playersOf(successDetails.players, isAuction),
    roundPickIds: Object.fromEntries(
      [...byRound].map(([round, made]) => [round, made.map(({ pickNumber }) => pickNumber)]),
    ),
    rounds: [...byRound.keys()],
    teams,
  }
}
