import { syncStorage } from '../../storage/storage'

/** Storage key. */
const KEY = 'televisionsToLeave'

/**
 * Sessions that have ended in the app, but perhaps not on their televisions. They are stored, since
 * the televisions' server may be out of reach until the next start.
 */
export const sessionsToLeave = {
  /** Their ids, separated by spaces. */
  get: (): string => (syncStorage.getItem(KEY) ?? '').trim(),
  add: (id: string): void => syncStorage.setItem(KEY, `${sessionsToLeave.get()} ${id}`),
  remove: (id: string): void => syncStorage.setItem(KEY, sessionsToLeave.get().replaceAll(id, '')),
}
