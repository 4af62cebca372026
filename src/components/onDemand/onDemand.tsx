import { type ComponentType, useEffect, useState } from 'react'
import { loadScreenTexts } from '@/i18n/loadScreenTexts'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { whenIdle } from '@/platform/system/idle'
import { ScreenLoading } from '../screenLoading/ScreenLoading'

type Loaded<Props> = ComponentType<Props> | null

/** How to read what nobody has opened yet. */
const unread = new Set<() => Promise<unknown>>()

/** Reads all of it, one after another while the device is idle, so that no first tap waits for it. */
export const readAhead = async (): Promise<void> => {
  for (const read of unread) {
    await whenIdle()
    // Whoever opens it reads it again.
    await read().catch(() => undefined)
  }
}

/**
 * A screen or stack whose code and texts are read when it is first opened. When that fails, the
 * error boundary says so and "Try Again" reads anew.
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

    useEffect(() => {
      if (Screen) return
      let isMounted = true
      read().then(
        (component) => {
          if (isMounted) setScreen(() => component)
        },
        (cause: unknown) => {
          if (isMounted) setFailure(new Error(NETWORK_FAILURE, { cause }))
        },
      )
      return () => {
        isMounted = false
      }
    }, [Screen])

    if (failure) throw failure
    return Screen ? <Screen {...props} /> : <Loading />
  }
}
