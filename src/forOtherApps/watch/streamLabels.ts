import { getBadgeNetworkProviderLogo } from '@/watch/streams/networks'
import type { StreamRecord } from '@/watch/streams/streamRecord'

interface Shown {
  /** True before the stream plays. Only alternate presentations have a badge then. */
  readonly isPoster?: boolean
  readonly stream: StreamRecord
}

/** Address of the badge for a stream's network; missing if the stream has no badge. */
export const getStreamNetworkProviderLogo = ({ isPoster, stream }: Shown) => {
  const { altStream, brivio, hostNetwork, networks, originalNetwork } = stream
  if (brivio || (isPoster && !altStream)) return undefined
  return getBadgeNetworkProviderLogo(originalNetwork || hostNetwork || networks?.[0])
}

interface Titled {
  readonly stream: StreamRecord
  readonly title?: string | undefined
}

export const getStreamSubtitle = ({ stream, title }: Titled) => (stream.preGame ? undefined : title)
