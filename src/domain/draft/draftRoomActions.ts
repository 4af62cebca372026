/*
 * Creates plain actions for the choices a user makes in the draft room, the low-time warning and
 * the full reset. `draftReducer` applies them to the state; none of them starts a request here.
 */
import { draftActions } from '@/store/actionTypes/draft'
import type { DraftState } from './types'

// Changes to the draft room on this device only. The draft server isn't told of them.

type Toggle = Pick<
  DraftState,
  | 'userDraftPickEvaluatorDisplay'
  | 'userPlayDraftSounds'
  | 'userViewAdaptiveRankColumn'
  | 'userViewDraftedPlayers'
>

/**
 * Builds an action creator whose payload is a piece of the state: `setDraftSounds(false)` carries
 * `{ userPlayDraftSounds: false }`. The reducer spreads it over the state as it is, so `name` must
 * be the exact name of a state field.
 */
const toggle =
  <Name extends keyof Toggle>(type: string, name: Name) =>
  (value: boolean) => ({ type, payload: { [name]: value } })

export const setDraftPickEvaluatorDisplay = toggle(
  draftActions.SET_DRAFT_PICK_EVALUATOR_DISPLAY,
  'userDraftPickEvaluatorDisplay',
)
export const setDraftSounds = toggle(draftActions.SET_DRAFT_SOUNDS, 'userPlayDraftSounds')
export const setViewAdaptiveRankColumn = toggle(
  draftActions.SET_VIEW_ADAPTIVE_RANK_COLUMN,
  'userViewAdaptiveRankColumn',
)
export const setViewDraftedPlayers = toggle(
  draftActions.SET_VIEW_DRAFTED_PLAYERS,
  'userViewDraftedPlayers',
)

export const setOfferInputValue = (text: string) => ({
  type: draftActions.SET_OFFER_INPUT_VALUE,
  payload: text,
})
/** This action is for the league's other apps. */
export const setSortStatId = (statId: string) => ({
  type: draftActions.SET_SORT_STAT_ID,
  payload: statId,
})
export const pickTimeLow = () => ({ type: draftActions.PICK_TIME_LOW })
export const purgeAll = () => ({ type: draftActions.PURGE_ALL })
