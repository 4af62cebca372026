import type { ProfiledPlayer } from '@/navigation/openPlayerProfile'
import { textParams } from '@/navigation/textParams'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

const readPlayer = textParams('firstName', 'lastName', 'playerId')
const readView = textParams('pageDetail', 'siteSection', 'siteSubsection')

/** A long list doesn't fit into an address: after a reload the player stands alone. */
const playersOf = (sent: unknown, playerId: string): readonly ProfiledPlayer[] => {
  const players = Array.isArray(sent) ? sent.map(readPlayer).filter((one) => one.playerId) : []
  return players.length || !playerId ? players : [{ playerId }]
}

/** Whose profiles are open, and what may be done there. */
export const profileRouteOf = (params: unknown) => {
  const { compareDisabled, draft, players, shouldHaveTeamAction, ...sent } = recordAt(params)
  const focusedPlayer = textOrEmpty(sent.focusedPlayer)
  return {
    compareDisabled: compareDisabled === true,
    draft: draft === true,
    focusedPlayer,
    fromAnalytics: readView(recordAt(params, 'fromAnalytics')),
    players: playersOf(players, focusedPlayer),
    shouldHaveTeamAction: shouldHaveTeamAction !== false,
  }
}

export type ProfileRoute = ReturnType<typeof profileRouteOf>
