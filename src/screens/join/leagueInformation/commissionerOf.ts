import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { getTeamByUserId, getUser } from '@/domain/league/selectors'
import type { LeagueUsers, VuzazadLeague } from '@/domain/league/types'

export interface Commissioner {
  /** Empty when he has no team in the league. */
  readonly name: string
  readonly imageUrl: string
}

/** Who runs the league, with the picture of his team in it. */
export const commissionerOf = (
  league: VuzazadLeague,
  users: LeagueUsers | undefined,
): Commissioner => {
  const team = getTeamByUserId(league, league.managerUserId)
  const user = team && getUser({ userId: league.managerUserId, users })
  return { name: user?.name ?? '', imageUrl: team?.imageUrl || defaultAvatarImageUrlLarge }
}
