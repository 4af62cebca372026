import { leagueActions } from '@/store/actionTypes/league'
import { matchupActions } from '@/store/actionTypes/matchup'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { tradeActions } from '@/store/actionTypes/trade'
import { waiverActions } from '@/store/actionTypes/waiver'

/** Replies for other slices, which contain players too. */
export const REPLIES_WITH_PLAYERS = [
  leagueActions.GET_TOP_FREE_AGENTS_SUCCESS,
  matchupActions.GET_GAME_MATCHUP_SUCCESS,
  teamRosterActions.GET_TEAM_ROSTER_SUCCESS,
  teamRosterActions.EDIT_TEAM_ROSTER_SUCCESS,
  teamRosterActions.OPTIMIZE_LINEUP_SUCCESS,
  tradeActions.GET_ACCEPTED_TRADES_SUCCESS,
  tradeActions.GET_PROPOSED_TRADES_SUCCESS,
  waiverActions.GET_WAIVER_REQUESTS_SUCCESS,
]
