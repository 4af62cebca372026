import { type ComponentType, useEffect, useState } from 'react'
import { loadScreenTexts } from '@/i18n/loadScreenTexts'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { ScreenLoading } from '../screenLoading/ScreenLoading'

type Loaded<Props> = ComponentType<Props> | null

/**
 * A screen or stack whose code and texts are read when it is first opened. When that fails, the
 * error boundary says so and "Try Again" reads anew.
 */
export const onDemand = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading: ComponentType = ScreenLoading,
) => {
  let loaded: Loaded<Props> = null

  return function OnDemand(props: Props) {
    const [Screen, setScreen] = useState<Loaded<Props>>(() => loaded)
    const [failure, setFailure] = useState<Error | null>(null)

    useEffect(() => {
      if (loaded) return
      let isMounted = true
      Promise.all([load(), loadScreenTexts()]).then(
        ([component]) => {
          loaded = component
          if (isMounted) setScreen(() => component)
        },
        (cause: unknown) => {
          if (isMounted) setFailure(new Error(NETWORK_FAILURE, { cause }))
        },
      )
      return () => {
        isMounted = false
      }
    }, [])

    if (failure) throw failure
    return Screen ? <Screen {...props} /> : <Loading />
  }
}
