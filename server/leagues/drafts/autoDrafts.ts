/*
 * Offers the earliest automatic draft among the leagues as a due event. Each call of `next` looks
 * at the leagues afresh, so a drafted league drops out and a new `draftAt` counts at once.
 */
import { closeLeague, postponeDraft } from '../../draft/missingManagers'
import type { Season } from '../../season/types'
import { type Book, earliest } from '../due'
import type { Scorebook } from '../scorebook'
import type { League } from '../types'
import { draftPlayers, putRestOnWaivers } from './draft'

/** Carries out the automatic drafts of leagues when they are due. */
export const createAutoDrafts = (
  season: Season,
  scorebook: Scorebook,
  leagues: readonly League[],
): Book => ({
  next: () =>
    earliest(
      leagues.flatMap((league) => {
        const { draftAt, isDrafted, maxTeams, ownerUserId, settings, teams } = league
        const isWaiting = !isDrafted && settings.draftType === 'auto'
        // Invented managers first take the open places of leagues without a commissioner.
        const isReady = ownerUserId !== null || teams.length === maxTeams
        if (!isWaiting || !isReady || draftAt === null) return []
        const happen = () => {
          const lack = closeLeague(league)
          // A league that can't draft yet gets no players and stays undrafted.
          if (lack) {
            postponeDraft(season, league, lack)
            return
          }
          draftPlayers(league, season, scorebook)
          // This has to follow the draft, which fills the `draftedPlayerIds` that are left out
          // here.
          putRestOnWaivers(league, season, draftAt)
        }
        return [{ at: draftAt, happen }]
      }),
    ),
})
