/*
 * Keeps the developer's messages in memory and tells listeners when they change. Whether a message
 * is recorded depends on a flag that is asked anew for each call, so switching it takes effect at
 * once. Entries and listeners are replaced by new arrays, never changed in place, so an array
 * handed out earlier stays as it was.
 */
import { FeatureService } from '../features/FeatureService'
import { FEATURE_LOG_MANAGER } from '../features/features'
import { jsonText } from './jsonText'

export const LogDomain = {
  DEBUG: 'DEBUG',
  AUTH_MANAGER: 'AUTH_MANAGER',
  /** Recorded even while the log is off. */
  LOG_MANAGER: 'LOG_MANAGER',
} as const

type LogTag = (typeof LogDomain)[keyof typeof LogDomain]

interface LogEntry {
  /** The time in milliseconds since 1970. */
  readonly id: string
  readonly tag: LogTag
  readonly message: string
}

type Listener = (id: string) => void

const KEPT_ENTRIES = 1000

const isOn = () => FeatureService.shared.isKeyEnabled(FEATURE_LOG_MANAGER)

class DeveloperLog {
  private entries: readonly LogEntry[] = []
  private listeners: readonly Listener[] = []

  /** The newest entry first. */
  get logs(): readonly LogEntry[] {
    return this.entries
  }

  log(tag: LogTag, message: unknown): void {
    if (tag !== LogDomain.LOG_MANAGER && !isOn()) return
    const id = String(Date.now())
    const text = typeof message === 'string' ? message : jsonText(message)
    // Puts the new entry in front and cuts at the end: with 1000 entries kept, the next one pushes
    // out the oldest.
    this.entries = [{ id, tag, message: text }, ...this.entries].slice(0, KEPT_ENTRIES)
    // Comes after storing, so a listener that reads `logs` already finds the new entry.
    this.tell(id)
  }

  clear(): void {
    if (!isOn()) return
    this.entries = []
    this.tell(String(Date.now()))
  }

  subscribe(listener: Listener): void {
    this.listeners = [...this.listeners, listener]
  }

  unsubscribe(listener: Listener): void {
    // Removes every occurrence, so one call is enough for a listener that was added twice.
    this.listeners = this.listeners.filter((other) => other !== listener)
  }

  private tell(id: string): void {
    for (const listener of this.listeners) listener(id)
  }
}

/** The developer log, kept in memory. While its flag is off, it only records `LOG_MANAGER`. */
export const LogManager = new DeveloperLog()
