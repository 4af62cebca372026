import { observed } from '@/util/observed'
import type { EventEmitter } from '../framework/EventEmitter'

interface Choice {
  /** The event emitter of the player that the choice is for. */
  readonly eventEmitter: EventEmitter
  /** The app offers the choice; the user hasn't asked for it. */
  readonly isOffer: boolean
}

/** The open choice of televisions; `ReceiverChoice` draws it. */
export const receiverChoice = observed<Choice | undefined>(undefined)

export const chooseReceiver = (eventEmitter: EventEmitter): void =>
  receiverChoice.set({ eventEmitter, isOffer: false })

/** `eventEmitter` is missing if the player has already closed. */
export const offerReceivers = (eventEmitter: EventEmitter | undefined): void => {
  if (eventEmitter) receiverChoice.set({ eventEmitter, isOffer: true })
}
