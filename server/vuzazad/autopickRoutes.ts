/*
 * Lists a user's places in automatic drafts and lets the user mark one as ready or not. The edit
 * looks for the place only among the user's own, changes it through `leagues.autopicks`, and then
 * builds the reply with `autopickRecords`, which reads the places again.
 */
import { RequestError } from '../http/RequestError'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'

/** The user's places in automatic drafts, by id. */
export const autopickRecords = ({ leagues }: GameCall, userId = '') =>
  Object.fromEntries(
    leagues.autopicks
      .of(userId)
      .map(({ id, name, readySince }) => [
        id,
        { autopickId: id, isReadyToDraft: readySince !== null, name, ownerUserId: userId },
      ]),
  )

const editDraftStatus = (call: GameCall) => {
  const { fields, leagues, season } = call
  const { userId } = call.user()
  const autopickId = fields.text('autopickId')
  // Searching only the user's own places means that another user's id gets the same 404 as one
  // that doesn't exist.
  const autopick = leagues.autopicks.of(userId).find(({ id }) => id === autopickId)
  if (!autopick) {
    throw new RequestError(404, 'autopickNotFound', 'You don’t have this spot in a draft.')
  }
  // This must come before the reply is built, because the records derive `isReadyToDraft` from the
  // stored `readySince`.
  leagues.autopicks.makeReady(autopick, fields.flag('isReady'))
  return envelope(
    season,
    { autopicks: autopickRecords(call, userId) },
    { results: { status: 'success' } },
  )
}

export const AUTOPICK_ROUTES: readonly GameRoute[] = [
  ['GET', '/autopick/editdraftstatus', editDraftStatus],
]
