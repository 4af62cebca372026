import { randomUUID } from 'node:crypto'
import { DAY } from '@/util/durations'
import { found } from '../../gateway/found'

/** A stream with ads in it, made for one viewer. */
export interface AdSession {
  readonly id: string
  /** The address at which a player would ask for the ads. */
  readonly adTag: URL
  readonly createdAt: number
  /** The film or the live stream that the ads interrupt. */
  readonly of: string
  /** What a live one shows at the moment, as its player tells it. */
  readonly onAir: unknown
}

/** Nobody watches a stream for longer. */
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
