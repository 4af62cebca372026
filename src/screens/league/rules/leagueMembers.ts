import { getUser } from '@/domain/league/selectors'
import type { LeagueUsers, VuzazadLeague } from '@/domain/league/types'
import { isolateName } from '@/util/isolateName'

interface InLeague {
  readonly league: VuzazadLeague
  readonly users: LeagueUsers | undefined
}

/** Who helps the commissioner: "Ann, Bob". */
export const getCoLeagueManagerNames = ({ league, users }: InLeague) =>
  (league.managerUserIds ?? [])
    .filter((userId) => userId !== league.managerUserId)
    .flatMap((userId) => getUser({ userId, users })?.name || [])
    .map(isolateName)
    .join(', ')

/** A league has room at least for the teams that somebody manages. */
export const getMinDraftTeamSize = ({ teams }: Pick<VuzazadLeague, 'teams'>) =>
  Object.values(teams).filter(({ managerUserId }) => managerUserId).length
