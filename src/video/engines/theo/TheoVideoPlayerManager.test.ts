/*
 * Checks in which order the manager lets engines load, with plain objects as engines. `manage`
 * registers the ids one after the other and records each permitted load in `loads`; the tests then
 * close, repeat or force engines and compare that list.
 */
import type { LoadRequest } from '../engine'
import { TheoVideoPlayerManager } from './TheoVideoPlayerManager'

const request = { currentVideo: {}, currentVideoIndex: 0, playlist: [] }

/** Engines with these ids, which ask the manager in this order whether they may load. */
const manage = (ids: readonly string[], manager = new TheoVideoPlayerManager()) => {
  const loads: string[] = []
  const load = (playerInstanceId: string, { forceLoad }: LoadRequest = request) => {
    const engine = { load: (again: LoadRequest) => load(playerInstanceId, again), playerInstanceId }
    // Follows `TheoEngine.load`: a forced request doesn't ask the manager, which has already
    // marked the engine as loaded by then.
    if (forceLoad || manager.register(request, engine)) loads.push(playerInstanceId)
  }
  for (const id of ids) load(id)
  return { load, loads, manager }
}

test('one engine loads at a time, and the one that has waited longest is next', () => {
  const { load, loads, manager } = manage(['first', 'second', 'third'])
  // An engine that has loaded keeps its turn and may load its next video while the others wait.
  load('first')
  expect(loads).toEqual(['first', 'first'])
  manager.unregister('first')
  manager.unregister('second')
  expect(loads).toEqual(['first', 'first', 'second', 'third'])
})

test('an engine loaded out of turn loads again only if it asks, and others wait for it', () => {
  const { load, loads, manager } = manage(['first', 'second'])
  manager.forceLoadPlayer('second')
  // "second" already counts as loaded, so closing "first" doesn't start it once more.
  manager.unregister('first')
  expect(loads).toEqual(['first', 'second'])
  // "third" has to wait because "second" is still in use, although it came out of turn.
  load('third')
  load('second')
  expect(loads).toEqual(['first', 'second', 'second'])
  manager.unregister('second')
  expect(loads).toEqual(['first', 'second', 'second', 'third'])
})

test('in browsers, all engines load at once', () => {
  const { loads } = manage(['first', 'second', 'third'], new TheoVideoPlayerManager(false))
  expect(loads).toEqual(['first', 'second', 'third'])
})
