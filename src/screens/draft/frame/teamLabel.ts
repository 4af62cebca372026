import type { LiveDraftTeam } from '@/domain/draft/types'

/** The draft room shows a team's manager, or the team's own name if there is none. */
export const teamLabel = (team: Pick<LiveDraftTeam, 'displayName' | 'name'> | undefined) =>
  team?.displayName || team?.name || ''
