/*
 * Holds the latest pick outside the store for three seconds. announcePick sets it, and useNewPick
 * subscribes each header to the same value, so they show and drop it together.
 */
import { useSyncExternalStore } from 'react'
import type { DraftState, LiveDraftPlayer, LiveDraftTeam } from '@/domain/draft/types'
import { observed } from '@/util/observed'

export interface NewPick {
  readonly player: LiveDraftPlayer | undefined
  readonly team: LiveDraftTeam
}

const SHOWN_FOR = 3000

const newPick = observed<NewPick | undefined>(undefined)

/** Shows the latest pick in the headers of all tabs for a moment. */
export const announcePick = ({ draftResultsPickIds, picks, players, teams }: DraftState) => {
  const pick = picks[draftResultsPickIds.at(-1) ?? '']
  const team = teams[pick?.pickedTeamId ?? '']
  if (!team) return
  const announced = { player: players[pick?.playerId ?? ''], team }
  newPick.set(announced)
  setTimeout(() => {
    // A later pick may have replaced this one and has its own timer. Each call makes a new object,
    // so the comparison tells them apart.
    if (newPick.get() === announced) newPick.set(undefined)
  }, SHOWN_FOR)
}

export const useNewPick = () => useSyncExternalStore(newPick.subscribe, newPick.get)
