import { getUser } from '@/domain/league/selectors'
import type { LeagueUsers, VuzazadLeague } from '@/domain/league/types'
import { isolateName } from '@/util/isolateName'

interface InLeague {
  readonly league: VuzazadLeague
  readonly users: LeagueUsers | undefined
}

/** Names of the co-commissioners: "Ann, Bob". */
export const getCoLeagueManagerNames = ({ league, users }: InLeague) =>
  (league.managerUserIds ?? [])
    .filter((userId) => userId !== league.managerUserId)
    .flatMap((userId) => getUser({ userId, users })?.name || [])
    .map(isolateName)
    .join(', ')

/** The smallest size that the league can have: the number of teams with a manager. */
export const getMinDraftTeamSize = ({ teams }: Pick<VuzazadLeague, 'teams'>) =>
  Object.values(teams).filter(({ managerUserId }) => managerUserId).length
