// Runs in the script engine of Android phones, before the app's script: a simulated phone that takes
// the steps of a journey by itself, and tells what each of them has cost.
import { clock, idle } from './clock'
import '../../phone/system/main'
import type { Messages, PhoneMethods, Reply } from '../../phone/messages'
import { emitDeviceEvent, startApp } from '../../phone/system/app'
import { tellFault } from '../../phone/system/faults'
import { receive, tellTest } from '../../phone/system/line'
import { answerRequest } from '../../phone/system/modules/fetch'
import { machineNow, ownWork, ownWorkSoFar } from '../../phone/system/ownWork'
import { wake } from '../../phone/system/timers'
import { actNow, describeScreen } from '../../phone/system/user'
import { viewManager } from '../../phone/system/views/viewManager'
import { takeDrawn } from './drawnComponents'
import { BACK, type Journey, nameOf, type Step } from './journey'

declare const JOURNEY: Journey
declare const phone: PhoneMethods

/** In ms. What a press sets off begins within this time. */
const REST = 2000
/** In ms. Longer than a start takes. */
const LONG_REST = 20_000

const requests: Messages['request'][] = []
let nextWake = Number.POSITIVE_INFINITY

receive({
  request: (...request) => requests.push(request),
  sleep: (until) => {
    nextWake = until
  },
})

let newViews = 0
const { createNode } = viewManager
viewManager.createNode = (...values) => {
  newViews += 1
  return createNode(...values)
}

/** Asks the test's process, which answers by calling `phone.answerRequest`. */
const ask = (request: Messages['request']) =>
  new Promise<Reply | null>((resolve) => {
    phone.answerRequest = (_request, reply) => resolve(reply)
    tellTest('request', ...request)
  })

const answer = async (request: Messages['request']) => {
  const [id, ...asked] = request
  const reply = JOURNEY.replies[nameOf(...asked)]
  answerRequest(id, reply === undefined ? await ask(request) : reply)
}

/** Lets time pass. The next reply or timer comes once the app has nothing else to do. */
const pass = async (milliseconds: number) => {
  const end = clock.now + milliseconds
  for (await idle(); requests.length || nextWake <= end; await idle()) {
    const request = requests.shift()
    if (request) await answer(request)
    else {
      clock.now = Math.max(clock.now, nextWake)
      nextWake = Number.POSITIVE_INFINITY
      wake()
    }
  }
  clock.now = end
}

const act = (...[deed, name, text = '']: Journey['start'][number]) => {
  if (name === BACK) return emitDeviceEvent('hardwareBackPress')
  if (ownWork(() => actNow(deed, name, text))) return
  throw new Error(`There is no "${name}" to ${deed}.\n${describeScreen()}`)
}

const take = async ({ name, press, see }: Step) => {
  takeDrawn()
  newViews = 0
  const [start, ownStart] = [machineNow(), ownWorkSoFar()]
  act('press', press)
  await pass(REST)
  const work = machineNow() - start - (ownWorkSoFar() - ownStart)
  act('see', see)
  tellTest('cost', { ...takeDrawn(), name, newViews, work })
}

const takeAll = async ({ start, steps }: Journey) => {
  startApp()
  await pass(LONG_REST)
  for (const deed of start) {
    act(...deed)
    await pass(LONG_REST)
  }
  for (const step of steps) await take(step)
}

Object.assign(globalThis, { takeJourney: () => takeAll(JOURNEY).catch(tellFault) })
