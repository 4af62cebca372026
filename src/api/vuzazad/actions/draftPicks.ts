import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/util/actionTypes'
import { valueAt } from '@/util/shapeRecord'
import { League } from '../services/League'
import { replyAlone } from './operation'

/** The picks of coming drafts that each team of a league has. */
export const getDraftPicks = asyncAction({
  types: operationTypes(draftPicksActions, 'GET_DRAFT_PICKS'),
  call: async (leagueId: string, { userToken }) => {
    const reply = await League.draftPicks({ params: { leagueId }, userToken })
    if (valueAt(reply, 'games')) return reply
    throw new Error('getDraftPicks error')
  },
  toPayload: replyAlone,
  failure: 'silent',
})
