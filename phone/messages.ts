export interface RequestInit {
  readonly headers: readonly (readonly [string, string])[]
  readonly method: string
  readonly redirect: 'error' | 'follow'
}

/** `bytes` is the body, with one character for each byte. */
export interface Reply {
  readonly bytes: string
  readonly headers: readonly (readonly [string, string])[]
  readonly redirected: boolean
  readonly status: number
  readonly statusText: string
  readonly url: string
}

/** What a step of a benchmark has cost. */
export interface StepCost {
  readonly name: string
  /** How many components React has drawn. */
  readonly drawn: number
  /** Where drawing began, and how many components were drawn there and below. */
  readonly drawnFrom: Readonly<Record<string, number>>
  readonly newViews: number
  /** Time that the app's script has worked, in milliseconds. */
  readonly work: number
}

/** Messages from the simulated phone to the test's process, which has the clock and the network. */
export interface Messages {
  answer: [question: number, answer: unknown]
  closeSocket: [socket: number, code: number, reason: string]
  cost: [cost: StepCost]
  /** The app threw or logged an error. */
  fault: [text: string]
  openSocket: [socket: number, url: string, protocols: readonly string[]]
  request: [request: number, url: string, init: RequestInit, body: string | null]
  send: [socket: number, message: string]
  sleep: [until: number]
}

export type Listeners = {
  readonly [Kind in keyof Messages]?: (...values: Messages[Kind]) => unknown
}

/** What a test does with a view. `post` sends the app a message from the web page in the view. */
export type Deed = 'post' | 'press' | 'see' | 'write'

/** Functions of the simulated phone that the test's process calls. */
export interface PhoneMethods {
  act(question: number, deed: Deed, name: string, text: string): void
  answerRequest(request: number, reply: Reply | null): void
  emitDeviceEvent(event: string, value?: unknown): void
  describe(question: number): void
  startApp(): void
  wake(): void
}

export interface ZoneTime {
  readonly minutesAhead: number
  /** Such as "EST". */
  readonly name: string
}

export interface TimeZones {
  /** Name of the phone's own time zone. */
  readonly here: string
  readonly times: Readonly<Record<string, ZoneTime>>
}

/** Settings that are built into the simulated phone's script. */
export interface PhoneSettings {
  readonly league: string
  /** Contents of the secure storage when the app starts. */
  readonly secrets: Readonly<Record<string, string>>
  readonly timeZones: TimeZones
}
