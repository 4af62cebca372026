/*
 * Calls a player's listeners by event type and keeps saved events for listeners that register
 * later. The set for a type is made on first use, so an unused type gives an empty set, not
 * undefined. Emitting alone leaves nothing for later listeners, and saving alone calls nobody.
 */
import type { EventType, PlayerEvent, PlayerListener } from './eventData'

interface Registration<Type extends EventType> {
  /** The event's type. */
  readonly e: Type
  readonly callback: PlayerListener<Type>
}

type ListenersByType = { readonly [Type in EventType]?: Set<PlayerListener<Type>> }
type EventsByType = { readonly [Type in EventType]?: Set<PlayerEvent<Type>> }

const MOST_SAVED = 1000

/**
 * A player's events. Listeners are called at once, in the order of their registration. Saved events
 * also reach later listeners if these use `onWithSavedEventsEmit`.
 */
export class EventEmitter {
  private listeners: ListenersByType = {}
  private readonly events: EventsByType = {}

  on<Type extends EventType>({ callback, e }: Registration<Type>): void {
    this.getListenersFor(e).add(callback)
  }

  off<Type extends EventType>({ callback, e }: Registration<Type>): void {
    this.getListenersFor(e).delete(callback)
  }

  onWithSavedEventsEmit<Type extends EventType>(registration: Registration<Type>): void {
    this.on(registration)
    for (const event of this.getEventsFor(registration.e)) registration.callback(event)
  }

  emit<Type extends EventType>(event: PlayerEvent<Type>): void {
    for (const listener of this.getListenersFor<Type>(event.type)) listener(event)
  }

  save<Type extends EventType>(event: PlayerEvent<Type>): void {
    const saved = this.getEventsFor<Type>(event.type)
    // A full set is emptied as a whole, so a late listener then gets just the events saved since.
    if (saved.size > MOST_SAVED) saved.clear()
    saved.add(event)
  }

  emitAndSave<Type extends EventType>(event: PlayerEvent<Type>): void {
    // Emitting comes first: a listener that registers with `onWithSavedEventsEmit` during this
    // loop is still reached by the loop, and would get the event twice if it were already saved.
    this.emit(event)
    this.save(event)
  }

  destroyListeners(): void {
    // Saved events stay, and an `emit` under way finishes with the old sets.
    this.listeners = {}
  }

  getListenersFor<Type extends EventType>(type: Type): Set<PlayerListener<Type>> {
    const held: ListenersByType[Type] = this.listeners[type]
    if (held) return held
    const listeners = new Set<PlayerListener<Type>>()
    // Without storing the new set, a callback that `on` adds to it would be lost.
    Object.assign(this.listeners, { [type]: listeners })
    return listeners
  }

  getEventsFor<Type extends EventType>(type: Type): Set<PlayerEvent<Type>> {
    const held: EventsByType[Type] = this.events[type]
    if (held) return held
    const events = new Set<PlayerEvent<Type>>()
    Object.assign(this.events, { [type]: events })
    return events
  }
}
