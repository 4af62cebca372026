/*
 * Loads players, and the posts, outlook and research about one of them, from the v3 API without a
 * user token.
 */
import { endpoints, type Maybe } from './endpoint'

const { getOpen } = endpoints('v3')

interface OfPerson {
  /** The player's id in the real league's data, not in the game. */
  readonly qorGlobalEntityId: string
}

export const PlayersV3 = {
  players: getOpen<{ readonly includeLegacyIds?: boolean }>('players', {
    // The value is either the text `true` or `undefined`: `false` counts the same as no choice.
    query: ({ includeLegacyIds }) => ({ includeLegacyIds: includeLegacyIds ? 'true' : undefined }),
  }),
  posts: getOpen<OfPerson & Maybe<{ lang: string; platform: string }>>(
    'players/{qorGlobalEntityId}/posts',
  ),
  outlook: getOpen<OfPerson>('players/{qorGlobalEntityId}/outlook'),
  knqResearch: getOpen<OfPerson>('players/{qorGlobalEntityId}/knqresearch'),
}
