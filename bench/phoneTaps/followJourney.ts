import { execFileSync } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import type { Reply, RequestInit, StepCost } from '../../phone/messages'
import { buildSystem } from '../../phone/support/buildSystem'
import { Engine } from '../../phone/support/Engine'
import { Network } from '../../phone/support/Network'
import { type Journey, nameOf } from './journey'

// The phone has the same time zone on every machine.
process.env.TZ = 'UTC'
const timeZones = {
  here: 'UTC',
  times: {
    'America/Los_Angeles': { minutesAhead: -420, name: 'PDT' },
    UTC: { minutesAhead: 0, name: 'UTC' },
  },
}

/** Names and contents of the scripts that the engine runs in turn. */
const scriptsFor = (app: string, journey: Journey) => {
  const settings = { league: journey.league, secrets: {}, timeZones }
  return Object.entries({
    // The engine reads long texts faster than long code.
    'journey.js': `var JOURNEY = JSON.parse(${JSON.stringify(JSON.stringify(journey))})`,
    'system.js': buildSystem(settings, path.join(__dirname, 'takeJourney.ts')),
    'app.js': app,
    'start.js': 'takeJourney()',
  })
}

type Request = readonly [url: string, init: RequestInit, body: string | null]

interface Run {
  readonly answer: (...request: Request) => Promise<Reply | null>
  readonly options?: string[]
  readonly scripts?: readonly (readonly [name: string, script: string])[]
}

/** Runs the script engine until it has told the costs of all steps. */
const follow = ({ steps }: Journey, { answer, options, scripts = [] }: Run) =>
  new Promise<readonly StepCost[]>((resolve, reject) => {
    const costs: StepCost[] = []
    const fail = (text: string) => {
      engine.end()
      reject(new Error(`Before the end of step "${steps[costs.length]?.name}": ${text}`))
    }
    const engine = new Engine(
      process.env.HERMES ?? '',
      {
        cost: (cost) => {
          costs.push(cost)
          if (costs.length < steps.length) return
          engine.end()
          resolve(costs)
        },
        fault: fail,
        request: (id, ...request) =>
          answer(...request).then(
            (reply) => engine.call('answerRequest', id, reply),
            ({ message }: Error) => fail(message),
          ),
      },
      options,
    )
    for (const [name, script] of scripts) engine.run(script, name)
  })

/** Takes the steps while the league answers, and adds its replies to the journey. */
export const recordJourney = async (app: string, journey: Journey) => {
  const replies: Record<string, Reply | null> = {}
  const network = new Network(journey.league, () => undefined)
  const costs = await follow(journey, {
    answer: async (...request) => {
      const name = nameOf(...request)
      const reply = replies[name] ?? (await network.request(...request))
      replies[name] = reply
      return reply
    },
    scripts: scriptsFor(app, journey),
  })
  return { costs, journey: { ...journey, replies } }
}

const FOLDER = '.tmp/bench/phoneTaps'
const COMPILER = 'node_modules/hermes-compiler/hermesc/linux64-bin/hermesc'

/** Takes all steps several times, with the recorded replies, and in bytecode as phones do. */
export const repeatJourney = async (app: string, journey: Journey, times: number) => {
  const [script, bytecode] = [path.join(FOLDER, 'all.js'), path.join(FOLDER, 'all.hbc')]
  mkdirSync(FOLDER, { recursive: true })
  const texts = scriptsFor(app, journey).map(([, text]) => text)
  writeFileSync(script, texts.join('\n;'))
  execFileSync(COMPILER, ['-O', '-w', '-emit-binary', '-out', bytecode, script])

  const answer: Run['answer'] = async (url, { method }) => {
    throw new Error(`There is no recorded reply to ${method} ${url}`)
  }
  const costs: StepCost[] = []
  while (costs.length < times * journey.steps.length) {
    costs.push(...(await follow(journey, { answer, options: ['-b', bytecode] })))
  }
  return costs
}
