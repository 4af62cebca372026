import { readFileSync } from 'node:fs'
import { setTimeout as rest } from 'node:timers/promises'
import type { Deed, PhoneSettings } from '../messages'
import { buildSystem } from './buildSystem'
import { Engine } from './Engine'
import { Network } from './Network'
import { readTimeZones } from './timeZones'

// In milliseconds; long enough for a slow, busy machine.
const PATIENCE = 60_000
const SILENCE = 5_000

type Options = Pick<PhoneSettings, 'league'> & Partial<Pick<PhoneSettings, 'secrets'>>

/**
 * A simulated Android phone that runs the app in the real script engine. Once the app has failed,
 * the current step and all later ones throw its error.
 */
export class Phone {
  private readonly engine: Engine
  private readonly network: Network
  private alarm: ReturnType<typeof setTimeout> | undefined
  private readonly questions = new Map<number, (answer: unknown) => void>()
  private report: (fault: Error) => void = () => undefined
  private readonly fault = new Promise<never>((_, reject) => {
    this.report = reject
  })

  constructor(program: string, script: string, { league, secrets = {} }: Options) {
    // The app can also fail between two steps, when nothing awaits this promise.
    this.fault.catch(() => undefined)
    this.network = new Network(league, (event, value) =>
      this.engine.call('emitDeviceEvent', event, value),
    )
    this.engine = new Engine(program, {
      answer: (question, answer) => this.questions.get(question)?.(answer),
      closeSocket: (...values) => this.network.closeSocket(...values),
      fault: (text) => this.report(Object.assign(new Error(text), { stack: text })),
      openSocket: (...values) => this.network.openSocket(...values),
      request: async (id, ...request) =>
        this.engine.call('answerRequest', id, await this.network.request(...request)),
      send: (...values) => this.network.send(...values),
      sleep: (until) => {
        clearTimeout(this.alarm)
        this.alarm = setTimeout(() => this.engine.call('wake'), until - Date.now())
      },
    })
    this.engine.run(
      buildSystem({ league, secrets, timeZones: readTimeZones(['America/Los_Angeles']) }),
      'system.js',
    )
    this.engine.run(readFileSync(script, 'utf8'), script)
    this.engine.call('startApp')
  }

  /**
   * Waits for a view, by its text, accessibility label, `testID` or placeholder. "title: Home" is the
   * text "Home" with the `testID` "title".
   */
  see = (name: string) => this.act('see', name)
  press = (name: string) => this.act('press', name)
  write = (name: string, text: string) => this.act('write', name, text)
  /** Posts a message to the app from a web page that is open in it. */
  post = (page: string, message: object) => this.act('post', page, JSON.stringify(message))

  /** Presses Android's back button. */
  goBack = () => this.engine.call('emitDeviceEvent', 'hardwareBackPress')

  end() {
    clearTimeout(this.alarm)
    this.network.close()
    this.engine.end()
  }

  private async act(deed: Deed, name: string, text = '') {
    const done = this.ask((question) => this.engine.call('act', question, deed, name, text))
    const late = rest(PATIENCE, 'late', { ref: false })
    if ((await Promise.race([this.fault, done, late])) !== 'late') return
    const view = await Promise.race([
      this.ask((question) => this.engine.call('describe', question)),
      rest(SILENCE, 'The app no longer answers.'),
    ])
    throw new Error(`There is no "${name}" to ${deed}.\n${view}`)
  }

  private ask(put: (question: number) => void) {
    return new Promise((resolve) => {
      const question = this.questions.size
      this.questions.set(question, resolve)
      put(question)
    })
  }
}
