import type { LiveDraftPlayer } from '@/domain/draft/types'
import { openPlayerProfile, type PlayerProfileRoute } from '@/navigation/openPlayerProfile'

type Listed = Pick<LiveDraftPlayer, 'firstName' | 'lastName' | 'playerId'>

interface Opened extends Pick<PlayerProfileRoute, 'focusedPlayer' | 'fromAnalytics'> {
  /** The players of the profile's carousel, in order. */
  readonly players: readonly Listed[]
}

/** Opens a player's profile with the buttons of the draft room. */
export const openDraftPlayer = ({ players, ...opened }: Opened) =>
  openPlayerProfile({
    ...opened,
    draft: true,
    players: players.map(({ firstName = '', lastName = '', playerId }) => ({
      firstName,
      lastName,
      playerId,
    })),
    shouldHaveTeamAction: false,
  })
