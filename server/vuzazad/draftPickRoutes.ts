import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { leagueOfMember } from './rights'

/** Which picks of the next draft each team holds, to trade them or to plan for them. */
const draftPicks = (call: GameCall) => {
  const { id: leagueId } = leagueOfMember(call)
  const record = { leagueId, draftPicks: call.leagues.draftPicks(leagueId) }
  return envelope(call.season, { leagues: { [leagueId]: record } })
}

export const DRAFT_PICK_ROUTES: readonly GameRoute[] = [['GET', '/league/draftpicks', draftPicks]]
