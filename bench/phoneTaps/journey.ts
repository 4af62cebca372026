import type { Deed, Reply, RequestInit } from '../../phone/messages'

export interface Step {
  readonly name: string
  readonly press: string
  /** On the screen afterwards. */
  readonly see: string
}

/** What the simulated phone's user does, and what the phone needs for it. */
export interface Journey {
  /** Address of the local league. */
  readonly league: string
  /** When the app starts. */
  readonly now: number
  /** Leads to the first step, such as signing in. */
  readonly start: readonly (readonly [deed: Deed, name: string, text?: string])[]
  readonly steps: readonly Step[]
  /** The league's replies, by `nameOf`. The phone asks for missing ones. */
  readonly replies: Readonly<Record<string, Reply | null>>
}

export const BACK = 'Android’s back button'

export const nameOf = (url: string, init: RequestInit, body: string | null) =>
  JSON.stringify([url, init, body])
