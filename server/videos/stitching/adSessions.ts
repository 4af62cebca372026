import { randomUUID } from 'node:crypto'
import { DAY } from '@/util/durations'
import { found } from '../../gateway/found'

/** A stream with ads for a single viewer. */
export interface AdSession {
  readonly id: string
  /** Address of the ads that the stream includes. */
  readonly adTag: URL
  readonly createdAt: number
  /** Id of the video or live stream that the ads interrupt. */
  readonly of: string
  /** The player's last report about the current program; null if there is none. */
  readonly onAir: unknown
}

/** Opening a session deletes those that are older than this. */
const LIFE = DAY

export const createAdSessions = () => {
  const sessions = new Map<string, AdSession>()
  const forget = (before: number) => {
    for (const { createdAt, id } of sessions.values()) if (createdAt < before) sessions.delete(id)
  }
  const find = (id: string): AdSession => found([sessions.get(id)])
  return {
    find,
    open: (wanted: Pick<AdSession, 'adTag' | 'createdAt' | 'of'>): AdSession => {
      forget(wanted.createdAt - LIFE)
      const session = { ...wanted, id: randomUUID(), onAir: null }
      sessions.set(session.id, session)
      return session
    },
    tell: (id: string, onAir: unknown): void => {
      sessions.set(id, { ...find(id), onAir })
    },
  }
}

export type AdSessions = ReturnType<typeof createAdSessions>
