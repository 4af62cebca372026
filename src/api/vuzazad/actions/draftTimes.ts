/*
 * Loads the draft times of the current game, without a user token. Two requests run together: one
 * brings the times by game, the other tells which game is current.
 */
import { draftTimesActions } from '@/store/actionTypes/draftTimes'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { valueAt } from '@/util/shapeRecord'
import { Game } from '../services/Game'
import { Registration } from '../services/Registration'
import { replyAlone } from './operation'

/** Loads the possible draft times: days for automatic drafts, exact times for live ones. */
export const draftTimes = asyncAction({
  types: operationTypes(draftTimesActions, 'DRAFT_TIMES'),
  withToken: false,
  call: async () => {
    const [times, state] = await Promise.all([
      Registration.draftTimes({ params: {} }),
      Game.state(),
    ])
    // Without a current id this becomes an empty string. The lookup then normally finds nothing,
    // and the load throws.
    const gameId = String(valueAt(state, 'systemConfig', 'currentGameId') ?? '')
    const ofGame = valueAt(times, 'games', gameId, 'draftTimes')
    if (ofGame) return ofGame
    throw new Error('Invalid draft times data')
  },
  toPayload: replyAlone,
  failure: 'silent',
  newestOf: () => 'the draft times',
})
