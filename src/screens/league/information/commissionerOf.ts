import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { getTeamByUserId, getUser } from '@/domain/league/selectors'
import type { LeagueUsers, VuzazadLeague } from '@/domain/league/types'

export interface Commissioner {
  /** Empty if the commissioner has no team in the league. */
  readonly name: string
  readonly imageUrl: string
}

/** The commissioner's name, and the picture of their team. */
export const commissionerOf = (
  league: VuzazadLeague,
  users: LeagueUsers | undefined,
): Commissioner => {
  const team = getTeamByUserId(league, league.managerUserId)
  const user = team && getUser({ userId: league.managerUserId, users })
  return { name: user?.name ?? '', imageUrl: team?.imageUrl || defaultAvatarImageUrlLarge }
}
