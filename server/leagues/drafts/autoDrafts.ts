import type { Season } from '../../season/types'
import { type Book, earliest } from '../due'
import type { Scorebook } from '../scorebook'
import type { League } from '../types'
import { draftPlayers, putRestOnWaivers } from './draft'

/** Carries out the automatic drafts of full leagues when they are due. */
export const createAutoDrafts = (
  season: Season,
  scorebook: Scorebook,
  leagues: readonly League[],
): Book => ({
  next: () =>
    earliest(
      leagues.flatMap((league) => {
        const { draftAt, isDrafted, maxTeams, settings, teams } = league
        const isWaiting = !isDrafted && settings.draftType === 'auto' && teams.length === maxTeams
        if (!isWaiting || draftAt === null) return []
        const happen = () => {
          draftPlayers(league, season, scorebook)
          putRestOnWaivers(league, season, draftAt)
        }
        return [{ at: draftAt, happen }]
      }),
    ),
})
