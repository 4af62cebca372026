import type { LiveDraftTeam } from '@/domain/draft/types'

/** In the room a team goes by who runs it, or else by its own name. */
export const teamLabel = (team: Pick<LiveDraftTeam, 'displayName' | 'name'> | undefined) =>
  team?.displayName || team?.name || ''
