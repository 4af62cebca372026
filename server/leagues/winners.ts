import type { LeagueReads } from './contract'
import { CHAMPION } from './owners'

/** Users who won a league in an earlier season. */
const FORMER_WINNERS: ReadonlySet<string> = new Set([CHAMPION.userId])

export const isWinner = ({ leaguesOf, standings, teamOf }: LeagueReads, userId: string) =>
  FORMER_WINNERS.has(userId) ||
  leaguesOf(userId).some(
    ({ id, phase }) =>
      phase === 'finished' &&
      standings(id).some(({ place, teamId }) => place === 1 && teamId === teamOf(id, userId)?.id),
  )
