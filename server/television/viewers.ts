import { type Signer, TokenRefusal } from '../identity/signer'
import { sessionOf, type TvProvider } from './providers'

/** How the last sign-in on a device went. */
interface Outcome {
  readonly provider: TvProvider
  /** Names the customer to every service, and proves that he has signed in. */
  readonly userId: string
  /** In epoch milliseconds. */
  readonly expires: number
}

/** Knows who has signed in with a TV provider, and on which device. */
export const createViewers = (signer: Signer, clock: () => number) => {
  const outcomes = new Map<string, Outcome>()
  const left = new Set<string>()

  const readToken = (...token: Parameters<Signer['readToken']>) => {
    try {
      return signer.readToken(...token)
    } catch (error) {
      if (error instanceof TokenRefusal) return undefined
      throw error
    }
  }

  const signIn = (provider: TvProvider): Outcome => {
    const seconds = sessionOf(provider)
    const userId = signer.makeToken('television', seconds, { provider: provider.id })
    return { expires: (Math.floor(clock() / 1000) + seconds) * 1000, provider, userId }
  }

  return {
    signIn,
    /** What a device's user signs in with. It can be shown as often as he likes, until it expires. */
    makeCode: (deviceId: string, seconds: number) =>
      signer.makeToken('televisionCode', seconds, { deviceId }),
    deviceOf: (code: string) => {
      const deviceId = readToken('televisionCode', code)?.deviceId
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
    /** Whether it is the id of a customer who is still signed in. */
    isCustomer: (userId: unknown): userId is string =>
      typeof userId === 'string' &&
      !left.has(userId) &&
      readToken('television', userId) !== undefined,
  }
}

export type Viewers = ReturnType<typeof createViewers>
