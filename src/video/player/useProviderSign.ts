import { useEffect, useState } from 'react'
import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { mediaObjectAvailabilityOptions } from '@/watch/catalogue/mediaObjectAvailability'
import type { ProviderSign } from '../controls/sets/controlsSettings'
import type { VideoItem } from '../videoItem'
import type { ClientInfo } from './playerSettings'
import { tvProviderOf } from './tvProvider'

/**
 * The TV provider that gives the user access to this video; `undefined` if everybody can watch it,
 * or if the user isn't signed in with a provider.
 */
export const useProviderSign = (
  video: VideoItem | undefined,
  getClientInfo: (() => ClientInfo) | undefined,
): ProviderSign | undefined => {
  const [qorToken, setToken] = useState<AuthToken>()
  useEffect(() => {
    // Without a token the player shows an error anyway.
    QORAPIConfig.getAuthToken().then(setToken, () => undefined)
  }, [])
  if (!video?.authorizations) return undefined
  const { isAvailableWithMVPDAuth } = mediaObjectAvailabilityOptions({
    mediaObject: video,
    qorToken,
  })
  return isAvailableWithMVPDAuth ? tvProviderOf(getClientInfo) : undefined
}
