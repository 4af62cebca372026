import { queueTask } from './turns'

type Methods = Readonly<Record<string, (...values: readonly unknown[]) => void>>

const modules = new Map<string, () => Methods>()

/** With this, React Native registers the modules that Android can call. */
export const registerCallableModule = (name: string, find: () => Methods) => {
  modules.set(name, find)
}

const call = (name: string, method: string, ...values: readonly unknown[]) =>
  queueTask(() => {
    const findModule = modules.get(name)
    findModule?.()[method]?.(...values)
  })

/** Sends the app an event that belongs to no view, such as "websocketMessage". */
export const emitDeviceEvent = (event: string, value?: unknown) =>
  call('RCTDeviceEventEmitter', 'emit', event, value)

export const startApp = () =>
  call('AppRegistry', 'runApplication', 'main', { initialProps: {}, rootTag: 1 }, 1)
