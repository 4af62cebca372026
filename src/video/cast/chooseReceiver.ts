import { observed } from '@/util/observed'
import type { EventEmitter } from '../framework/EventEmitter'

interface Choice {
  /** Of the player whose video it is about. */
  readonly eventEmitter: EventEmitter
  /** The user hasn't asked for it. */
  readonly isOffer: boolean
}

/** Where the user says on which screen he watches; `ReceiverChoice` draws it. */
export const receiverChoice = observed<Choice | undefined>(undefined)

export const chooseReceiver = (eventEmitter: EventEmitter): void =>
  receiverChoice.set({ eventEmitter, isOffer: false })

/** A player that has gone meanwhile has nothing to offer. */
export const offerReceivers = (eventEmitter: EventEmitter | undefined): void => {
  if (eventEmitter) receiverChoice.set({ eventEmitter, isOffer: true })
}
