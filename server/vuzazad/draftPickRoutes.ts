/*
 * Looks up the league through `leagueOfMember` and replies with its draft picks, filed under the
 * league's id in the season's envelope.
 */
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { leagueOfMember } from './rights'

/** Each team's picks in the next draft. */
const draftPicks = (call: GameCall) => {
  const { id: leagueId } = leagueOfMember(call)
  const record = { leagueId, draftPicks: call.leagues.draftPicks(leagueId) }
  return envelope(call.season, { leagues: { [leagueId]: record } })
}

export const DRAFT_PICK_ROUTES: readonly GameRoute[] = [['GET', '/league/draftpicks', draftPicks]]
