import { useEffect, useEffectEvent } from 'react'
import { Error as ErrorView } from './ErrorView'
import { failureView } from './failureView'

interface Props {
  /** The server's fault, which usually passes. */
  readonly isOfServer: boolean
  readonly isOffline: boolean
  readonly onRetry: () => void
}

/** In ms. */
const RETRY_AFTER = 30_000

/** The error view of a whole screen. After a server error, the screen is tried again by itself. */
export const LoadError = ({ isOfServer, isOffline, onRetry }: Props) => {
  const retry = useEffectEvent(onRetry)
  useEffect(() => {
    if (!isOfServer) return
    const timer = setTimeout(() => retry(), RETRY_AFTER)
    return () => clearTimeout(timer)
  }, [isOfServer])
  return <ErrorView {...failureView(isOffline)} onPress={onRetry} />
}
