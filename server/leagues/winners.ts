import type { LeagueReads } from './contract'
import { CHAMPION } from './owners'

/** The users who have won a league, in this season or an earlier one. */
export const createWinners = ({ leaguesOf, standings, teamOf }: LeagueReads) => {
  const former = new Set([CHAMPION.userId])
  return {
    /** Adds the winners of earlier seasons. */
    remember: (userIds: readonly string[]) => {
      for (const userId of userIds) former.add(userId)
    },
    has: (userId: string) =>
      former.has(userId) ||
      leaguesOf(userId).some(
        ({ id, phase }) =>
          phase === 'finished' &&
          standings(id).some(
            ({ place, teamId }) => place === 1 && teamId === teamOf(id, userId)?.id,
          ),
      ),
  }
}

export type Winners = ReturnType<typeof createWinners>
