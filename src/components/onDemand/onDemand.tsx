import { type ComponentType, type PropsWithChildren, useState, useSyncExternalStore } from 'react'
import { loadScreenTexts } from '@/i18n/loadScreenTexts'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { whenIdle } from '@/platform/system/idle'
import { writeStyles } from '@/platform/views/styleSheets'
import { observed } from '@/util/observed'
import { ScreenLoading } from '../screenLoading/ScreenLoading'

type Loaded<Props> = ComponentType<Props> | null

/** Loaders of `onDemand` and `whenReadAhead` components that haven't loaded yet. */
const unread = new Set<() => Promise<unknown>>()

/** Loads all on-demand components while the device is idle, so that screens open at once. */
export const readAhead = async (): Promise<void> => {
  await writeStyles()
  for (const read of unread) {
    await whenIdle()
    // After a failure, a screen still loads when it is opened.
    await read().catch(() => undefined)
  }
}

/**
 * A screen or stack whose code and texts load when it is first opened, if `readAhead` hasn't loaded
 * them by then. After a failure, the error boundary shows "Try Again", which loads them again.
 */
export const onDemand = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading: ComponentType = ScreenLoading,
) => {
  let loaded: Loaded<Props> = null

  const read = async () => {
    const [component] = await Promise.all([load(), loadScreenTexts()])
    loaded = component
    unread.delete(read)
    return component
  }
  unread.add(read)

  return function OnDemand(props: Props) {
    const [Screen, setScreen] = useState<Loaded<Props>>(() => loaded)
    const [failure, setFailure] = useState<Error | null>(null)
    const ask = useStillWanted()

    const open = async () => {
      const isWanted = ask()
      try {
        const component = await read()
        if (isWanted()) setScreen(() => component)
      } catch (cause) {
        if (isWanted()) setFailure(new Error(NETWORK_FAILURE, { cause }))
      }
    }
    useShown(!Screen, open)

    if (failure) throw failure
    return Screen ? <Screen {...props} /> : <Loading />
  }
}

/** A component that only `readAhead` loads. Until it has loaded, its children are shown. */
export const whenReadAhead = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const loaded = observed<Loaded<Props>>(null)
  const read = async () => {
    loaded.set(await load())
    unread.delete(read)
  }
  unread.add(read)

  return function WhenReadAhead(props: PropsWithChildren<Props>) {
    const Part = useSyncExternalStore(loaded.subscribe, loaded.get)
    return Part ? <Part {...props} /> : props.children
  }
}
