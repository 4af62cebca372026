import { Analytics } from '@/config/analytics/Analytics'

interface VideoAction {
  readonly castingClient?: string | undefined
  readonly errorMessage?: string | undefined
  readonly linkModule?: string | undefined
  readonly linkName: string
  readonly linkType: string
  readonly mcpID: string | null | undefined
}

/** Tracks an action of the user in a player, or an error. */
export const trackAdobeAction = ({
  castingClient,
  errorMessage,
  linkModule = 'Video Player Actions',
  linkName,
  linkType,
  mcpID,
}: VideoAction) =>
  Analytics.shared.trackAction({
    extraProperties: {
      ...(castingClient && { castingClient }),
      ...(errorMessage && { errorMessage }),
      videoID: mcpID,
    },
    linkModule,
    linkName,
    linkType,
  })

/** Tracks an event of a player. */
export const trackEvent = (event: string) => Analytics.shared.logEvent('VIDEO_EVENT', { event })
