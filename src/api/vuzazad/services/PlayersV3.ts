import { endpoints } from './endpoint'

const { get } = endpoints('v3')

interface OfPerson {
  /** The player's id in the whole real league. */
  readonly qorGlobalEntityId: string
}

interface PostsOfPerson extends OfPerson {
  readonly lang?: string | undefined
  readonly platform?: string | undefined
}

const players = get<{ readonly includeLegacyIds?: boolean }>('players', {
  query: ({ includeLegacyIds }) => ({ includeLegacyIds: includeLegacyIds ? 'true' : undefined }),
})
const posts = get<PostsOfPerson>('players/{qorGlobalEntityId}/posts')
const outlook = get<OfPerson>('players/{qorGlobalEntityId}/outlook')
const knqResearch = get<OfPerson>('players/{qorGlobalEntityId}/knqresearch')

/** All of it is public, so these take their parameters alone, without a token beside them. */
export const PlayersV3 = {
  players: (params: Parameters<typeof players>[0]['params']) => players({ params }),
  posts: (params: PostsOfPerson) => posts({ params }),
  outlook: (params: OfPerson) => outlook({ params }),
  knqResearch: (params: OfPerson) => knqResearch({ params }),
}
