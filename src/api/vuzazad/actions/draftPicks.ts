/*
 * Loads a league's future draft picks, and passes on the reply only if it has games.
 */
import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { valueAt } from '@/util/shapeRecord'
import { League } from '../services/League'
import { replyAlone } from './operation'

/** Loads each team's picks in future drafts. */
export const getDraftPicks = asyncAction({
  types: operationTypes(draftPicksActions, 'GET_DRAFT_PICKS'),
  call: async (leagueId: string, { userToken }) => {
    const reply = await League.draftPicks({ params: { leagueId }, userToken })
    // A reply can arrive without games; throwing makes that a failed load instead of a success
    // with nothing to show.
    if (valueAt(reply, 'games')) return reply
    throw new Error('getDraftPicks error')
  },
  toPayload: replyAlone,
  failure: 'silent',
})
