/*
 * Tests the order in which services start, and what happens on a cycle or a failure. Each test
 * builds its own service classes and manager, so only the `started` log is shared, and it's
 * emptied before each test.
 */
import { Service, type ServiceClass } from './Service'
import { ServiceManager } from './ServiceManager'

const started: string[] = []

const service = (name: string, dependencies: readonly ServiceClass[] = [], fails = false) => {
  class Named extends Service {
    static override readonly dependencies = dependencies
    static readonly shared = new Named()

    override async initialize() {
      // Throws before the name is logged, so a failed service doesn't appear in `started`.
      if (fails) throw new Error(`${name} is down`)
      started.push(name)
    }
  }
  return Named
}

const start = (...services: readonly ServiceClass[]) => {
  const manager = new ServiceManager()
  for (const each of services) manager.add(each)
  return manager.start()
}

beforeEach(() => {
  started.length = 0
})

test('each service starts once, after its dependencies', async () => {
  const base = service('base')
  const left = service('left', [base])
  const right = service('right', [base])
  const top = service('top', [left, right])
  const last = service('last')
  await start(top, last, top)
  expect(started).toEqual(['base', 'left', 'right', 'top', 'last'])
  await expect(top.shared.ready).resolves.toBeUndefined()
  expect(top.shared.isInitialized()).toBe(true)
})

test('nothing starts if services depend on each other', async () => {
  // The class keeps this very array as its dependencies, so adding "egg" after "hen" exists closes
  // the cycle.
  const needs: ServiceClass[] = []
  const hen = service('hen', needs)
  needs.push(service('egg', [hen]))
  await expect(start(service('first'), hen)).rejects.toThrow('Cycle detected while topo sorting')
  // Even "first", which isn't part of the cycle, doesn't start, because sorting finishes before
  // the first start.
  expect(started).toEqual([])
})

test('a failed service stops those that follow', async () => {
  const broken = service('broken', [], true)
  await expect(start(service('first'), broken, service('never'))).rejects.toThrow('broken is down')
  expect(started).toEqual(['first'])
  expect(broken.shared.isInitialized()).toBe(false)
})
