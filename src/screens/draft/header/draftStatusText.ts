/*
 * Writes the texts for the draft header's line from the draft state, without changing it. Each
 * helper gives a falsy value when its text doesn't apply, so callers can chain them with || and
 * take the first that does. getDraftStatusText does this for the lasting state of the draft. The
 * texts for the user's move and for a new pick stay separate, so that the header can put them in
 * front.
 */
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { draftStatus } from '@/domain/constants'
import {
  getCurrentPick,
  getDraftTeam,
  getIsOnClock,
  getPicksAway,
  isDraftRosterFull,
  isSalaryCapDraft,
} from '@/domain/draft/selectors'
import type { DraftState, LiveDraftMove } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import { isolateName } from '@/util/isolateName'
import type { NewPick } from './newPick'

/** Whether a team has to nominate a player for the auction. */
export const isNominating = (draftState: DraftState) =>
  isSalaryCapDraft(draftState) &&
  !draftState.nominatedPlayerId &&
  getCurrentPick({ draftState }) !== undefined

/**
 * The last letter of the bare name, in either case, chooses the ending: “Atlas' pick is in”, but
 * “Bravo's pick is in”. A missing name is returned as it is, which the header takes as no text.
 */
export const getNewPickText = ({ team: { name } }: NewPick) =>
  name && `${isolateName(name)}${/s$/i.test(name) ? "'" : "'s"} pick is in`

/**
 * The Record type demands a text for each kind of move, so a new kind doesn't compile until it has
 * one here.
 */
const MOVE_TEXTS: Readonly<
  Record<LiveDraftMove['kind'], (name: string, move: LiveDraftMove) => string>
> = {
  nomination: (name) => `Nominating ${name}…`,
  offer: (name, { amount }) => `Offering $${amount} for ${name}…`,
  pick: (name) => `Picking ${name}…`,
}

/** Names the user's move until the server confirms it. */
export const getMoveText = ({ move, players }: DraftState) => {
  const player = players[move?.playerId ?? '']
  // A move whose player isn't in `players` gives no text, and the header goes on to its next
  // choice.
  return move && player && MOVE_TEXTS[move.kind](isolateName(getPlayerShortName(player)), move)
}

const autopickText = (draftState: DraftState) => {
  const player = draftState.players[draftState.autopickPlayerId ?? '']
  // The autopick player is named only during the user's own turn; at other times the later texts
  // get their chance.
  if (!player || !getIsOnClock(draftState)) return undefined
  const wouldDo = isSalaryCapDraft(draftState) ? 'auto nominate' : 'autopick'
  return `You would ${wouldDo} ${isolateName(player.name ?? '')} (${getClubLine(player)})`
}

const nominatingText = (draftState: DraftState) => {
  const teamId = getCurrentPick({ draftState })?.teamId ?? ''
  const name = isNominating(draftState) && getDraftTeam({ draftState, teamId })?.name
  // The space at the end separates the text from the ellipsis that the header draws after it.
  return name && `${isolateName(name)} is nominating `
}

const waitText = (draftState: DraftState) => {
  const away = getPicksAway({ draftState, teamId: draftState.teamId })
  // A count of 0 is falsy and passes through, so the line never says “0 picks away”.
  return away && `You are ${away} ${away === 1 ? 'pick' : 'picks'} away`
}

/**
 * Other formats skip this check, so a full roster there doesn't hide the texts that follow.
 */
const hasFullTeam = (draftState: DraftState) =>
  isSalaryCapDraft(draftState) &&
  isDraftRosterFull(getDraftTeam({ draftState, teamId: draftState.teamId }))

/** The first of these texts that applies. */
export const getDraftStatusText = (draftState: DraftState): string =>
  (draftState.isLineLost && 'Connecting to the draft…') ||
  (draftState.paused && 'The draft is paused') ||
  (draftState.draftStatus === draftStatus.predraft && 'Draft starts soon') ||
  (draftState.draftStatus === draftStatus.postdraft && 'The draft has ended') ||
  (hasFullTeam(draftState) && 'Your roster is full. Nice draft!') ||
  autopickText(draftState) ||
  nominatingText(draftState) ||
  waitText(draftState) ||
  ''
