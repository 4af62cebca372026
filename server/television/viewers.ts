import type { Signer } from '../identity/signer'
import { sessionOf, type TvProvider } from './providers'

/** Result of a sign-in with a TV provider. */
interface Outcome {
  readonly provider: TvProvider
  /** Id of the customer at all services, which also proves the sign-in. */
  readonly userId: string
  /** In epoch ms. */
  readonly expires: number
}

/** Signs users in with TV providers, and remembers the result for each device. */
export const createViewers = (signer: Signer, clock: () => number) => {
  const outcomes = new Map<string, Outcome>()
  const left = new Set<string>()

  const signIn = (provider: TvProvider): Outcome => {
    const seconds = sessionOf(provider)
    const userId = signer.makeToken('television', seconds, { provider: provider.id })
    return { expires: (Math.floor(clock() / 1000) + seconds) * 1000, provider, userId }
  }

  return {
    signIn,
    /** Code for signing in on a device, valid for `seconds`. */
    makeCode: (deviceId: string, seconds: number) =>
      signer.makeToken('televisionCode', seconds, { deviceId }),
    deviceOf: (code: string) => {
      const deviceId = signer.tryToken('televisionCode', code)?.deviceId
      return typeof deviceId === 'string' ? deviceId : undefined
    },
    signInOn: (deviceId: string, provider: TvProvider) => {
      outcomes.set(deviceId, signIn(provider))
    },
    outcomeOn: (deviceId: string) => outcomes.get(deviceId),
    signOutOn: (deviceId: string) => {
      const outcome = outcomes.get(deviceId)
      if (outcome) left.add(outcome.userId)
      outcomes.delete(deviceId)
    },
    /** Whether the customer with this id is still signed in. */
    isCustomer: (userId: unknown): userId is string =>
      typeof userId === 'string' &&
      !left.has(userId) &&
      signer.tryToken('television', userId) !== undefined,
  }
}

export type Viewers = ReturnType<typeof createViewers>
