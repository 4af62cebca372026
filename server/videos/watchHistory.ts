/*
 * Stores in memory what users have watched and returns it through two routes. Both go through
 * `historyOf`, which compares the signed-in user with the uid in the request before it hands out a
 * list. The lists live in one map per call of `createWatchHistory`, so they end with the process,
 * and each change puts a new list in place of the old one.
 */
import type { FastifyRequest } from 'fastify'
import type { HistoryEntry } from '@/video/services/UserHistory'
import { bodyFields, fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import type { Callers } from '../identity/callers'

const MOST_ENTRIES = 100

/** Keeps each user's last watched videos, newest first. */
export const createWatchHistory = (callers: Callers): readonly Route<FastifyRequest>[] => {
  const histories = new Map<string, readonly HistoryEntry[]>()

  const historyOf = (request: FastifyRequest, uid: string) => {
    if (callers.requireUser(request).gigyaUID === uid) return histories.get(uid) ?? []
    throw new RequestError(403, 'notYours', 'You can only see your own watch history.', 'uid')
  }

  const keep = (request: FastifyRequest) => {
    const fields = bodyFields(request.body)
    const entry: HistoryEntry = {
      finished: fields.flag('finished'),
      id: fields.text('id'),
      time: fields.integer('time', 0, [0, Infinity]),
      type: fields.text('type'),
      uid: fields.text('uid'),
    }
    // Removing the old entry of the same video first means that watching it again moves it to the
    // front instead of listing it twice. This call also refuses other users before anything is
    // stored.
    const others = historyOf(request, entry.uid).filter(({ id }) => id !== entry.id)
    histories.set(entry.uid, [entry, ...others].slice(0, MOST_ENTRIES))
    return {}
  }

  const read = (request: FastifyRequest) => {
    const fields = fieldsOf(request)
    const limit = fields.integer('limit', MOST_ENTRIES, [1, MOST_ENTRIES])
    // Finished videos are filtered out before the cut, so they don't use up places within the
    // limit.
    return historyOf(request, fields.text('uid'))
      .filter(({ finished }) => !finished || fields.flag('includeFinished'))
      .slice(0, limit)
  }

  return [
    ['POST', '/utilities/v1/history', keep],
    ['GET', '/utilities/v1/history/:uid', read],
  ]
}
