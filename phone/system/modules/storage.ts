/*
 * Holds two separate key-value stores in memory: one answers through callbacks, the other through
 * promises and starts out filled from the settings.
 */
import { secrets } from '../settings'
import { queueTask } from '../turns'
import type { Members } from './members'

type Done = (errors: null, result?: unknown) => void

const texts = new Map<string, string>()

/**
 * Calls back in a later task, never during the call itself. The result is worked out beforehand,
 * so later writes don't change it.
 */
const answer = (done: Done, result?: unknown) => queueTask(() => done(null, result))

export const asyncStorage: Members = {
  clear: (done: Done) => {
    texts.clear()
    answer(done)
  },
  getAllKeys: (done: Done) => answer(done, [...texts.keys()]),
  multiGet: (keys: readonly string[], done: Done) => {
    // An unknown key still gets a pair, with null as its text.
    const pairs = keys.map((key) => [key, texts.get(key) ?? null])
    answer(done, pairs)
  },
  multiRemove: (keys: readonly string[], done: Done) => {
    for (const key of keys) texts.delete(key)
    answer(done)
  },
  multiSet: (pairs: readonly (readonly [string, string])[], done: Done) => {
    for (const [key, text] of pairs) texts.set(key, text)
    answer(done)
  },
}

const kept = new Map(Object.entries(secrets))

export const secureStore: Members = {
  deleteValueWithKeyAsync: async (key: string) => {
    kept.delete(key)
  },
  getValueWithKeyAsync: async (key: string) => kept.get(key) ?? null,
  // Here the value comes before the key.
  setValueWithKeyAsync: async (value: string, key: string) => {
    kept.set(key, value)
  },
}
