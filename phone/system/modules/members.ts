import { queueTask } from '../turns'

export type Members = Readonly<Record<string, unknown>>

export const constants = (values: Members) => ({ getConstants: () => values })

const forEach = (names: readonly string[], method: unknown): Members =>
  Object.fromEntries(names.map((name) => [name, method]))

/** Methods that do nothing. */
export const silent = (...names: readonly string[]) => forEach(names, () => undefined)

/** Asynchronous methods that always resolve with the same value. */
export const promises = (values: Members): Members =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, async () => value]))

/** Methods that call their callback, always with the same value. */
export const tells = (value: unknown, ...names: readonly string[]) =>
  forEach(names, (use: (value: unknown) => void) => queueTask(() => use(value)))

export const EVENTS = silent('addListener', 'removeListeners')
