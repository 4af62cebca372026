/*
 * Adds three suggested players to the store from `openTeamWeek`, and makes the backend answer with
 * advice about them. Names, league status and suggestions all come from the keys of `LAST_NAMES`,
 * and refer to a player as `person-` plus that key. The reply about the team is built twice from
 * the same differences, so later requests agree with what was loaded.
 */
import { playerActions } from '@/store/actionTypes/player'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'

// Claimix suggests three running backs to the user’s team. The last one is on waivers.

const LAST_NAMES = { 21: 'Abbot', 22: 'Baker', 23: 'Cooper' }
const ON_WAIVERS = '23'

const player = (playerId: string) => ({ data: { id: `person-${playerId}`, type: 'players' } })

const everybody = {
  data: Object.entries(LAST_NAMES).map(([playerId, lastName]) => ({
    attributes: {
      firstName: 'Max',
      lastName,
      legacyIds: { vuzazadPlayerId: playerId },
      name: `Max ${lastName}`,
      position: 'RB',
    },
    id: `person-${playerId}`,
  })),
}

/**
 * Player 23 alone has an end date; the other two get null.
 */
const inLeague = (playerId: string) => ({
  attributes: { waiverEndDate: playerId === ON_WAIVERS ? '2025-10-08T08:00:00Z' : null },
  relationships: { player: player(playerId), stats: { data: [] } },
})

export const suggest = (playerId: string, attributes: object = {}) => ({
  attributes: { deltaBenchPts: 0.4, deltaStarterPts: 1.5, deltaWins: 0.126, ...attributes },
  relationships: { player: player(playerId) },
})

/**
 * `suggest` is called through a function because `map` would otherwise pass the index as
 * `attributes`.
 */
const ADVICE = {
  players: everybody,
  'leagues/7/players': { data: Object.keys(LAST_NAMES).map(inLeague) },
  'leagues/7/teams/1/claimixlineup': { data: [] },
  'leagues/7/teams/1/claimixplayers': {
    data: Object.keys(LAST_NAMES).map((playerId) => suggest(playerId)),
  },
}

type Answers = Parameters<typeof answerWith>[1]

/** A store with the user’s team. The backend answers with these suggestions. */
export const openAdvisedTeam = async (
  answers: Answers = {},
  waiverType = 'rolling',
  league: Readonly<Record<string, unknown>> = {},
) => {
  const different = { league, settings: { positionIds: ['1', '2'], waiverType } }
  const store = await openTeamWeek(different)
  store.dispatch({ type: playerActions.GET_PLAYERS_V3_SUCCESS, payload: everybody })
  // The team's week is given again because this call replaces the answers that `openTeamWeek` set.
  // `answers` comes last and can override single endpoints.
  answerWith(sampleWeek(different), { ...ADVICE, ...answers })
  return store
}
